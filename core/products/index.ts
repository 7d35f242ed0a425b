export { ProductType } from './ProductType';
export { productsKey, type PriceList, type Product, type ProductCategory } from './products';
export { useProducts } from './useProducts';
