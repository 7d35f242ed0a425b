export { useProductNavigation } from './hooks/useProductNavigation';
export { ProductsView } from './ProductsGroup';
export { useProductTypeTiles } from './useProductTypeTiles';
