import type { ImageURISource } from 'react-native';

export interface BannerItem {
  image: ImageURISource;
  /** Seconds that the banner stays. */
  slideTime?: number;
  bannerAltText?: string;
  onClick?: () => void;
}

export interface BannerRotatorProps {
  banners: BannerItem[];
  autoplay?: boolean;
  loop?: boolean;
  marginLeft?: number;
  backButtonLabel: string;
  nextButtonLabel: string;
  playButtonLabel: string;
}
