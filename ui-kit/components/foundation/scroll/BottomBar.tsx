import { Box, type BoxProps } from '../Box';

/** Holds the main button of a screen with a long list: below the list, always in view, and where other screens have it. */
export const BottomBar = (props: BoxProps) => (
  <Box width="100%" maxWidth={720} alignSelf="center" padding={16} paddingBottom={24} {...props} />
);
