export { productsGroup, ProductsView, ProductTile } from './ProductsGroup';
export { useProductTypeTiles } from './useProductTypeTiles';
export { leadGroup } from './leads/leadGroup';
export { limitScreens } from './limits/limitScreens';
export { tariffScreens } from './tariffs/tariffScreens';
