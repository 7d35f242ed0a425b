export { ProductTile } from './ProductTile';
export { ProductTileIcon } from './ProductTileIcon';
export { useProductNavigation } from './useProductNavigation';
export { useProductsTitle } from './useProductsTitle';
