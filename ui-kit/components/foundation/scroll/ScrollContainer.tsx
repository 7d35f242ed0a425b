import { memo, useImperativeHandle, useRef, type ReactNode, type Ref } from 'react';
import { ScrollView, type LayoutChangeEvent, type ScrollViewProps, type ViewProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { accessibilityProps } from '@/platform/accessibility/accessibilityProps';
import { updateScrollStop } from '@/platform/focus';

import { useReTheme } from '../../../theme';
import { Box } from '../Box';
import { BottomBar } from './BottomBar';
import { scrollContainerStyles as styles } from './scrollContainerStyles';
import { useReadable } from './useReadable';

interface ContentProps extends ScrollViewProps {
  children?: ReactNode;
  /** The content loses its standard paddings. */
  noInsets?: boolean;
  noHorizontalInsets?: boolean;
  noVerticalInsets?: boolean;
  noScroll?: boolean;
  scrollRef?: Ref<ScrollView>;
  importantForAccessibilityDefault?: ViewProps['importantForAccessibility'];
  /** Scrolls to the end when a keyboard takes a part of the screen: the main button stays in view. */
  keepsEndInView?: boolean;
}

export interface ScrollContainerProps extends ContentProps {
  /** Keeps clear of the status bar, for screens without a header. */
  safeAreView?: boolean;
  noBottomInset?: boolean;
  /** Stays in view below what scrolls, such as the main button of a long screen. */
  bottomBar?: ReactNode;
}

const Content = memo(function Content({
  children,
  noInsets,
  noHorizontalInsets,
  noVerticalInsets,
  noScroll,
  scrollRef,
  importantForAccessibilityDefault,
  keepsEndInView,
  ...scrollProps
}: ContentProps) {
  const isReadable = useReadable();
  const scroll = useRef<ScrollView>(null);
  useImperativeHandle(scrollRef, () => scroll.current as ScrollView);

  const height = useRef(0);
  const onLayout = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (layout.height < height.current) scroll.current?.scrollToEnd({ animated: true });
    height.current = layout.height;
  };

  if (noScroll) return children;
  return (
    <ScrollView
      ref={scroll}
      onLayout={keepsEndInView ? onLayout : undefined}
      onContentSizeChange={() => updateScrollStop(scroll.current)}
      contentContainerStyle={[
        styles.scrollView,
        noInsets && styles.noInsets,
        noHorizontalInsets && styles.noHorizontalInsets,
        noVerticalInsets && styles.noVerticalInsets,
      ]}
      keyboardShouldPersistTaps="handled"
      {...accessibilityProps({
        importantForAccessibility:
          importantForAccessibilityDefault ?? (isReadable ? 'auto' : 'no-hide-descendants'),
        ...scrollProps,
      })}
    >
      {children}
    </ScrollView>
  );
});

/** The body of a screen: fills it, keeps clear of the device's edges and scrolls. */
export function ScrollContainer({
  safeAreView,
  noBottomInset,
  bottomBar,
  ...contentProps
}: ScrollContainerProps) {
  const { top, bottom, left, right } = useSafeAreaInsets();
  return (
    <Box
      role="main"
      flex={1}
      backgroundColor={useReTheme().components.ScrollContainer.background}
      paddingTop={safeAreView ? top : 0}
      paddingBottom={noBottomInset ? 0 : bottom}
      paddingLeft={left}
      paddingRight={right}
    >
      <Content {...contentProps} />
      {bottomBar && <BottomBar>{bottomBar}</BottomBar>}
    </Box>
  );
}
