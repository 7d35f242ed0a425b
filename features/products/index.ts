export { useProductNavigation } from './hooks/useProductNavigation';
export { productsGroup, ProductsView } from './ProductsGroup';
export { useProductTypeTiles } from './useProductTypeTiles';
export { limitScreens } from './limits/limitScreens';
