import { useTheme } from '@shopify/restyle';

import type { ReTheme } from './themes';

/** The theme in force. */
export const useReTheme = () => useTheme<ReTheme>();
