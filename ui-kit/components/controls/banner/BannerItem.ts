import type { ImageURISource } from 'react-native';

export interface BannerItem {
  image: ImageURISource;
  /** Seconds that the banner stays. */
  slideTime?: number;
  bannerAltText?: string;
  onClick?: () => void;
}

const DEFAULT_SLIDE_TIME = 3;

/** A time of nothing would let the banners race. */
export const slideSeconds = ({ slideTime = 0 }: Partial<BannerItem> = {}) =>
  slideTime > 0 ? slideTime : DEFAULT_SLIDE_TIME;

export interface BannerRotatorProps {
  banners: BannerItem[];
  autoplay?: boolean;
  /** Nobody sees them: they stand still meanwhile, whatever the switch says. */
  isOutOfSight?: boolean;
  loop?: boolean;
  marginLeft?: number;
  backButtonLabel: string;
  nextButtonLabel: string;
  playButtonLabel: string;
}
