import { accessibleGroup, Column, Expandable, Typography, type TextVariant } from '@/ui-kit';

interface NamedLinesProps {
  title: string;
  entries: readonly { name?: string; value: string }[];
  variant?: TextVariant;
}

/** What stands open; an account may have a thousand numbers, and what matters more stands below them. */
const MOST = 5;

const write = (entries: NamedLinesProps['entries']) =>
  entries
    .map(({ name, value }) => ({ name, whole: value.replaceAll(' ', '\u00a0') }))
    .map(({ name, whole }) => `• ${name ? `${name} (${whole})` : whole}`)
    .join('\n');

/** A line for each number or agreement, by its name if it has one. */
export const NamedLines = ({ title, entries, variant = 'bodySmall1' }: NamedLinesProps) => (
  <Column>
    <Column {...accessibleGroup}>
      <Typography variant={variant === 'bodySmall1' ? 'hintText1' : variant} marginBottom={4}>
        {title}
      </Typography>
      <Typography variant={variant}>{write(entries.slice(0, MOST))}</Typography>
    </Column>
    {entries.length > MOST && (
      <Expandable marginTop={0} paddingTop={0} accessibilityDescriptionHint={title}>
        <Typography variant={variant} marginBottom={8}>
          {write(entries.slice(MOST))}
        </Typography>
      </Expandable>
    )}
  </Column>
);
