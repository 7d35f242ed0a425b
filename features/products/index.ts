export { useProductTypeTiles } from './overview/useProductTypeTiles';
export { ProductsView, ProductTile } from './ProductsGroup';
export { productsScreens } from './productsScreens';
