export { ProductType } from './ProductType';
export {
  isPendingStatus,
  isPossible,
  productsKey,
  productsOfNumber,
  type PriceList,
  type Product,
  type ProductCategory,
  useProductsQuery,
} from './products';
export { useProducts } from './useProducts';
