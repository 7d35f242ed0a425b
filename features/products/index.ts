export { useProductTypeTiles } from './overview/useProductTypeTiles';
export { productsGroup, ProductsView, ProductTile } from './ProductsGroup';
