/*
 * Offers four ways for a screen to deal with the keyboard and picks one by `scrollBehavior`. Two
 * of them listen to keyboard events and scroll through a ref, one shrinks its view, and the plain
 * one does neither. Listeners live in effects and are removed on unmount.
 */
import { useEffect, useRef, useState, type ReactNode } from 'react';
import { Keyboard, KeyboardAvoidingView, ScrollView, StyleSheet } from 'react-native';

export type ScrollBehavior = 'none' | 'scrollToBottom' | 'padding' | 'input';

interface BodyProps {
  children?: ReactNode;
  padding?: number;
}

export interface ScrollViewWithKeyboardProps extends BodyProps {
  scrollBehavior?: ScrollBehavior;
  passwordForm?: boolean;
}

const styles = StyleSheet.create({ fill: { flex: 1 }, grow: { flexGrow: 1 } });

/**
 * The content takes the height of the scroll view. `padding` has no effect here.
 */
const PlainBody = ({ children }: BodyProps) => (
  <ScrollView contentContainerStyle={styles.fill}>{children}</ScrollView>
);

/**
 * `padding` is no inner margin: it is the offset by which the keyboard's overlap is reckoned.
 */
const PaddingBody = ({ children, padding }: BodyProps) => (
  <KeyboardAvoidingView behavior="height" keyboardVerticalOffset={padding} style={styles.fill}>
    {children}
  </KeyboardAvoidingView>
);

/** Keeps the end in view, as a conversation wants it. */
function ScrollToBottomBody({ children, padding }: BodyProps) {
  const scroll = useRef<ScrollView>(null);
  // A ref and not state, since a new height need not draw anything.
  const lastHeight = useRef(0);
  const toEnd = () => scroll.current?.scrollToEnd({ animated: true });

  // Subscribed once: `toEnd` reads nothing but the ref, so the first one never goes stale.
  useEffect(() => {
    const listeners = [
      Keyboard.addListener('keyboardDidShow', toEnd),
      Keyboard.addListener('keyboardDidHide', toEnd),
    ];
    return () => listeners.forEach((listener) => listener.remove());
  }, []);

  return (
    <PaddingBody padding={padding}>
      <ScrollView
        ref={scroll}
        style={styles.fill}
        contentContainerStyle={styles.grow}
        onContentSizeChange={(_width, height) => {
          // Scrolls when the content shrinks or keeps its height, not when it grows: from 500 to
          // 400 it does, from 400 to 600 it does not.
          if (height <= lastHeight.current) toEnd();
          lastHeight.current = height;
        }}
      >
        {children}
      </ScrollView>
    </PaddingBody>
  );
}

/** Moves the content up when the keyboard opens, so that the field stays in view. */
function InputBody({ children }: BodyProps) {
  const scroll = useRef<ScrollView>(null);
  const [isAtTop, setAtTop] = useState(true);

  // Subscribes anew when `isAtTop` changes, as the listener would otherwise keep the old value.
  // With a keyboard of 300 it scrolls to 50 from the top and to 300 from anywhere else.
  useEffect(() => {
    const listener = Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) =>
      scroll.current?.scrollTo({ y: isAtTop ? 50 : endCoordinates.height, animated: true }),
    );
    return () => listener.remove();
  }, [isAtTop]);

  return (
    <KeyboardAvoidingView behavior="padding" style={styles.fill}>
      <ScrollView
        ref={scroll}
        style={styles.fill}
        contentContainerStyle={styles.grow}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => setAtTop(nativeEvent.contentOffset.y === 0)}
      >
        {children}
      </ScrollView>
    </KeyboardAvoidingView>
  );
}

const bodies = {
  none: PlainBody,
  scrollToBottom: ScrollToBottomBody,
  padding: PaddingBody,
  input: InputBody,
};

export function ScrollViewWithKeyboard({
  scrollBehavior = 'none',
  padding = 0,
  children,
}: ScrollViewWithKeyboardProps) {
  // A name outside the table gets the plain body. Changing the behaviour changes the component, so
  // the children mount anew and lose their state.
  const Body = bodies[scrollBehavior] ?? PlainBody;
  return <Body padding={padding}>{children}</Body>;
}
