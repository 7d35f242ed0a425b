export * from './BlikIcon';
export * from './CircledDiscountPercentIcon';
export * from './CircledTickIcon';
export { ExtendedSVGIcon, type IconProps } from './ExtendedSVGIcon';
export * from './HamburgerMenuIcon';
export * from './icons';
export * from './logos';
export * from './PLFlagIcon';
export * from './SplashAnimation';
