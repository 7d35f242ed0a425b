export { useBanners } from './useBanners';
