import { ThemeProvider } from '@shopify/restyle';
import { render } from '@testing-library/react-native';
import type { ReactElement, ReactNode } from 'react';

import { reLightTheme } from '../../theme';

const LightTheme = ({ children }: { children: ReactNode }) => (
  <ThemeProvider theme={reLightTheme}>{children}</ThemeProvider>
);

/** For tests: draws a part of the kit in the light theme. */
export const renderInTheme = (part: ReactElement) => render(part, { wrapper: LightTheme });
