/*
 * Draws a panel at the lower edge whose height is animated by `useSheetHeight`. The pan handlers
 * sit on the head row alone, so dragging there resizes the sheet while the content below can
 * scroll by itself. The cross, the back press and a pull far enough down all end in `onClose`; the
 * parent then has to remove the sheet.
 */
import { useEffect, useEffectEvent, useRef, type ReactNode } from 'react';
import { Animated, Dimensions, type View } from 'react-native';

import { useTranslation } from '@/core/i18n';
import { lendFocus, useScreenReader } from '@/platform/accessibility';
import { useBackPress } from '@/shell/navigation';
import {
  Box,
  Center,
  colorValues,
  CrossIcon,
  Row,
  scrollContainerStyles,
  TouchableOpacity,
  Typography,
  useReTheme,
} from '@/ui-kit';

import { useSheetHeight } from './useSheetHeight';

interface SheetProps {
  title: string;
  /** How much of it shows at first. */
  height: number;
  onClose: () => void;
  children: ReactNode;
}

/** Lies over the lower part of the map. Its head can be pulled up and down. */
export function Sheet({ title, height, onClose, children }: SheetProps) {
  const { t } = useTranslation('SalesPointsMapView');
  const { background } = useReTheme().components.RootAppView;
  const { isScreenReaderEnabled } = useScreenReader();
  const heading = useRef<View>(null);
  // With a screen reader the sheet opens at window height, so nobody has to drag it to reach the
  // content. The style's `maxHeight` still keeps it within its parent.
  const sheet = useSheetHeight(isScreenReaderEnabled ? Dimensions.get('window').height : height, onClose);
  useBackPress(onClose);
  // Lets the effect below run once on mount and still call the latest `onClose`, although the
  // parent passes a new function on each render.
  const close = useEffectEvent(onClose);
  useEffect(() => lendFocus(heading, () => close()), []);

  return (
    <Animated.View
      style={{
        position: 'absolute',
        left: 0,
        right: 0,
        bottom: 0,
        maxHeight: '100%',
        height: sheet.height,
        overflow: 'hidden',
        borderTopLeftRadius: 16,
        borderTopRightRadius: 16,
        boxShadow: '0 -2px 12px #0003',
        backgroundColor: colorValues[background],
      }}
    >
      <Row
        alignItems="center"
        style={[scrollContainerStyles.scrollView, { flexGrow: 0, paddingTop: 12, paddingBottom: 12 }]}
        {...sheet.panHandlers}
      >
        <Box ref={heading} flex={1} accessible accessibilityRole="header">
          <Typography variant="bodyLarge2" style={{ userSelect: 'none' }}>
            {title}
          </Typography>
        </Box>
        <TouchableOpacity accessibilityLabel={t('Close')} onPress={onClose}>
          <Center width={36} height={36}>
            <CrossIcon size={20} />
          </Center>
        </TouchableOpacity>
      </Row>
      {children}
    </Animated.View>
  );
}
