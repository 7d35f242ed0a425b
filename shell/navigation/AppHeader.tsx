/*
 * Draws the bar above a screen: the way back at the left, the title in the middle and whatever the
 * screen's options put at the right. headerNavigationOptions renders it for a stack, and a flow's
 * stack passes in its own goBackHandler and canGoBack. While the way back is held, a spinner takes
 * the arrow's place, so there is nothing to press until the hold ends.
 */
import type { NativeStackHeaderProps } from '@react-navigation/native-stack';
import { useEffect, useRef } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTranslation } from '@/core/i18n';
import { focusElement, useScreenReader } from '@/platform/accessibility';
import { onArrival } from '@/platform/animation';
import { Box, LeftArrow, LoadingSpinner, Row, TouchableOpacity, Typography, useReTheme } from '@/ui-kit';

import { useIsBackHeld } from './heldScreen';
import { wayBackOf } from './useBackPress';

interface AppHeaderProps extends Pick<NativeStackHeaderProps, 'navigation' | 'options' | 'route'> {
  goBackHandler?: () => void;
  canGoBack?: () => boolean;
}

export function AppHeader({ navigation, options, route, goBackHandler, canGoBack }: AppHeaderProps) {
  const { t } = useTranslation('accessible');
  const insets = useSafeAreaInsets();
  const { background } = useReTheme().components.RootAppView;
  const backButton = useRef(null);
  const { isScreenReaderEnabled } = useScreenReader();
  // A canGoBack that is handed in decides alone: neither the stack's history nor headerBackVisible
  // is asked then.
  const showsBack = canGoBack ? canGoBack() : navigation.canGoBack() && options.headerBackVisible !== false;
  const isHeld = useIsBackHeld();
  // The arrow takes 24 across (16 and a margin of 4 on either side), and the spinner at least as
  // much. The same margin at the right keeps the title centred when nothing stands there.
  const balancesBack = showsBack && !options.headerRight;

  // Looked up at the press, since a screen registers its way back on focus and that redraws
  // nothing here. Next in line is the flow's handler, then the stack.
  const goBack = () => (wayBackOf(route.key) ?? goBackHandler ?? navigation.goBack)();

  // Runs again when the screen reader is switched on while the screen is open.
  useEffect(
    () => (isScreenReaderEnabled ? onArrival(navigation, () => focusElement(backButton)) : undefined),
    [navigation, isScreenReaderEnabled],
  );

  return (
    <Row
      role="banner"
      alignItems="center"
      backgroundColor={background}
      style={{
        paddingTop: insets.top + 8,
        paddingLeft: insets.left + 16,
        paddingRight: insets.right + 16,
        paddingBottom: 8,
      }}
    >
      {showsBack && isHeld && <LoadingSpinner flex={0} minWidth={24} size="small" />}
      {showsBack && !isHeld && (
        <TouchableOpacity ref={backButton} accessibilityLabel={t('Back')} onPress={goBack}>
          <LeftArrow size={16} margin={4} />
        </TouchableOpacity>
      )}
      <Box flex={1} alignItems="center" marginRight={balancesBack ? 24 : 0}>
        {options.title ? (
          <Typography variant="bodyLarge2" accessibilityRole="header" aria-level={1} textAlign="center">
            {options.title}
          </Typography>
        ) : (
          // A title that comes later moves nothing.
          <Typography variant="bodyLarge2" importantForAccessibility="no-hide-descendants">
            {'\u00a0'}
          </Typography>
        )}
      </Box>
      {options.headerRight?.({ canGoBack: showsBack })}
    </Row>
  );
}
