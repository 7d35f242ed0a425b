import { Typography, type TypographyProps } from '../text/Typography';

/** A link within a text. */
export function TextLink({ onPress, ...props }: TypographyProps & { onPress: () => void }) {
  // The browser needs to be told that the keyboard reaches it.
  const keys = {
    tabIndex: 0,
    onKeyDown: ({ key }: { key: string }) => {
      if (key === 'Enter') onPress();
    },
  } as object;
  return (
    <Typography
      textDecorationLine="underline"
      accessibilityRole="link"
      onPress={onPress}
      {...keys}
      {...props}
    />
  );
}
