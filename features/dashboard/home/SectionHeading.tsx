import { Typography, type TypographyProps } from '@/ui-kit';

/** What the tiles below it have in common. */
export const SectionHeading = (props: TypographyProps) => (
  <Typography variant="bodyMedium2" marginBottom={4} {...props} />
);
