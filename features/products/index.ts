export { useProductNavigation } from './hooks/useProductNavigation';
export { productsGroup, ProductsView, ProductTile } from './ProductsGroup';
export { useProductTypeTiles } from './useProductTypeTiles';
export { limitScreens } from './limits/limitScreens';
export { tariffScreens } from './tariffs/tariffScreens';
