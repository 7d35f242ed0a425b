import { Typography } from '@/ui-kit';

/** Heads a part of a document's details. */
export const SectionTitle = ({ children }: { children: string }) => (
  <Typography variant="bodyLarge2" accessibilityRole="header" marginTop={8} marginBottom={8}>
    {children}
  </Typography>
);
