/*
 * Ties each logo variant to its icon and to the name that a screen reader says. The type of
 * variants comes from the keys of the map, so a new entry extends both.
 */
import { LogoHorizontalIcon, LogoNoCopyIcon, LogoSevraBoxNoCopyIcon, LogoVerticalIcon } from '../../icons';

export const logoVariants = {
  horizontal: { icon: LogoHorizontalIcon, accessibilityLabel: 'Logo Tarvik' },
  vertical: { icon: LogoVerticalIcon, accessibilityLabel: 'Logo Tarvik' },
  'no-copy': { icon: LogoNoCopyIcon, accessibilityLabel: 'Logo Tarvik' },
  'no-copy-sevraBox': { icon: LogoSevraBoxNoCopyIcon, accessibilityLabel: 'Logo SevraBox' },
};

export type LogoVariant = keyof typeof logoVariants;

/**
 * Without a variant this gives 'no-copy'. A name that the map lacks at run time gets the same
 * icon, but no label.
 */
export const useLogoVariant = (variant: LogoVariant = 'no-copy') =>
  logoVariants[variant] ?? { icon: LogoNoCopyIcon, accessibilityLabel: undefined };
