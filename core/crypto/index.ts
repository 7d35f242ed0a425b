export { useRsa } from './useRsa';
