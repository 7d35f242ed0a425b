import { PrimaryButton, SecondaryButton, useCustomColorScheme, type ButtonProps } from '@/ui-kit';

/** Has a code sent once more. */
export function ResendButton(props: ButtonProps) {
  const Button = useCustomColorScheme() === 'dark' ? SecondaryButton : PrimaryButton;
  return <Button {...props} />;
}
