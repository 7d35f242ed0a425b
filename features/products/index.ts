export { useProductNavigation } from './hooks/useProductNavigation';
export { PRODUCT_TYPE_TILES, ProductType, type ProductTypeTile } from './productTypeTiles';
export { useProducts } from './hooks/useProducts';
