export { useFonts } from './useFonts';
