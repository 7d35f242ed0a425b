export { usePasswordEncryption } from './usePasswordEncryption';
export { useRsa } from './useRsa';
