import { Typography, type TypographyProps } from '@/ui-kit';

interface NamedLinesProps extends Omit<TypographyProps, 'children'> {
  entries: readonly { name?: string; value: string }[];
}

/** A line for each number or agreement, by its name if it has one. All are one text: there may be a thousand. */
export const NamedLines = ({ entries, ...text }: NamedLinesProps) => (
  <Typography {...text}>
    {entries.map(({ name, value }) => `• ${name ? `${name} (${value})` : value}`).join('\n')}
  </Typography>
);
