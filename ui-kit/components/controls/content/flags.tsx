/*
 * Maps each country to its name, prefix and flag; `CountryVariant` comes from the keys, so a new
 * entry widens the type by itself.
 */
import { PLFlagIcon, type IconProps } from '../../../icons';

/** The countries that the app knows. */
export const flags = {
  pl: { name: 'Poland', prefix: '+48', icon: (props: IconProps) => <PLFlagIcon {...props} /> },
} as const;

export type CountryVariant = keyof typeof flags;

export interface FlagIconProps extends IconProps {
  variant: CountryVariant;
}

export const FlagIcon = ({ variant, ...props }: FlagIconProps) => flags[variant].icon(props);
