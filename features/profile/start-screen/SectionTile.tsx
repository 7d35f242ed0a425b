/*
 * Shows one section as a tile and offers two ways to move it: a press on its icon or a drag on the
 * rest of the row. With a screen reader on, the whole tile becomes one button and there is no
 * drag. A required section has a faded icon and a disabled drag, yet its press still reaches
 * onPress, so the parent can explain why it stays.
 */
import { useEffect, useRef } from 'react';
import { Animated, type View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';

import { useTranslation } from '@/core/i18n';
import type { DashboardSection } from '@/core/store';
import { focusElement, useScreenReader } from '@/platform/accessibility';
import {
  CircledAddIcon,
  CircledMinusIcon,
  HamburgerMenuIcon,
  Row,
  Tile,
  TouchableOpacity,
  Typography,
  useReTheme,
} from '@/ui-kit';

import { useDrag, type DragHandlers } from './useDrag';

interface SectionTileProps {
  section: DashboardSection;
  isShown: boolean;
  /** The customer has just moved it here: what they use to find their way goes with it. */
  isFocused: boolean;
  onPress: () => void;
  drag: DragHandlers;
}

/** One section of the home screen: its sign moves it to the other list, and so does a drag. */
export function SectionTile({
  section: { title, required },
  isShown,
  isFocused,
  onPress,
  drag,
}: SectionTileProps) {
  const { t } = useTranslation('accessible');
  const { isScreenReaderEnabled } = useScreenReader();
  // Called before the screen reader branch although only the other branch uses the result: hooks
  // must run in the same order on every render.
  const { gesture, style } = useDrag(drag);
  const { background } = useReTheme().components.ScrollContainer;
  const button = useRef<View>(null);
  // A moved section leaves one list and is mounted anew in the other, so this effect runs on that
  // first mount with isFocused already true and puts the focus on the new button.
  useEffect(() => {
    if (isFocused) focusElement(button);
  }, [isFocused]);

  const name = t(`MainView:${title}`);
  const Icon = isShown ? CircledMinusIcon : CircledAddIcon;
  // Both branches spread these props, so the ref, the role and the label belong to whichever
  // touchable is drawn, and focusing works in either.
  const pressable = {
    ref: button,
    accessibilityRole: 'button',
    accessibilityLabel: t(isShown ? 'Draggable.Visible' : 'Draggable.Hidden', { title: name }),
    onPress,
  } as const;
  const icon = <Icon opacity={required ? 0.4 : 1} />;
  // Dragging must not select the text.
  const text = (
    <Typography variant="bodyMedium2" style={{ userSelect: 'none' }}>
      {name}
    </Typography>
  );

  if (isScreenReaderEnabled) {
    return (
      <TouchableOpacity {...pressable}>
        <Tile>
          <Tile.Header leftIcon={icon} alignItems="center">
            {text}
          </Tile.Header>
        </Tile>
      </TouchableOpacity>
    );
  }
  return (
    <Animated.View style={style}>
      <Tile backgroundColor={background}>
        <Tile.Header
          alignItems="center"
          leftIcon={<TouchableOpacity {...pressable}>{icon}</TouchableOpacity>}
        >
          <GestureDetector gesture={gesture.enabled(!required)}>
            <Row flex={1} minHeight={36} alignItems="center" justifyContent="space-between">
              {text}
              {isShown && !required && <HamburgerMenuIcon />}
            </Row>
          </GestureDetector>
        </Tile.Header>
      </Tile>
    </Animated.View>
  );
}
