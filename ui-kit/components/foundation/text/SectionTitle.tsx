import { Typography, type TypographyProps } from './Typography';

/** Heads a part of a screen. */
export const SectionTitle = (props: TypographyProps) => (
  <Typography variant="bodyLarge2" accessibilityRole="header" marginBottom={8} {...props} />
);
