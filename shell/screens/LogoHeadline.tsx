/*
 * Draws a headline whose outer box is the single accessible element: its label joins both lines
 * with a space, and the logo is skipped. Remaining box props are spread last, so a caller can
 * override even that label or role.
 */
import { Box, Logo, Row, Typography, type BoxProps, type LogoProps } from '@/ui-kit';

interface LogoHeadlineProps extends BoxProps, Pick<LogoProps, 'variant'> {
  first: string;
  /** Stands beside the logo. */
  second: string;
}

/** One sentence in two lines, heard in one piece. */
export const LogoHeadline = ({ first, second, variant, ...box }: LogoHeadlineProps) => (
  <Box accessible accessibilityRole="header" accessibilityLabel={`${first} ${second}`} {...box}>
    <Typography variant="headline2">{first}</Typography>
    <Row alignItems="center" gap={8}>
      <Logo skipAccessible variant={variant} width={32} height={32} />
      <Typography variant="headline2" flexShrink={1}>
        {second}
      </Typography>
    </Row>
  </Box>
);
