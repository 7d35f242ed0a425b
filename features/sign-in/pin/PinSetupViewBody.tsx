/*
 * Lays out logo, title and pad alike for both entries of a new PIN; what happens to a completed
 * PIN is up to the caller.
 */
import { useGivenLines } from '@/shell/accessibility';
import { Center, Logo, PinPad, ScrollContainer, Typography } from '@/ui-kit';

/**
 * Login and set-up share this length. Were it changed, a PIN stored with five digits could no
 * longer be typed.
 */
export const PIN_LENGTH = 5;

interface PinSetupViewBodyProps {
  title: string;
  /**
   * Left out by the first entry, which has nothing to compare with.
   */
  error?: boolean;
  onPinCompleted: (pin: string) => void;
}

export const PinSetupViewBody = ({ title, error, onPinCompleted }: PinSetupViewBodyProps) => (
  <ScrollContainer>
    <Center flex={1}>
      <Logo variant="horizontal" width={222} height={64} />
      {/* Room for two lines: a longer message must not move the keys under the finger. */}
      <Center minHeight={56} marginVertical={16}>
        <Typography variant="bodyLarge1" accessibilityRole="header" textAlign="center">
          {useGivenLines(title, 'bodyLarge1')}
        </Typography>
      </Center>
      <PinPad length={PIN_LENGTH} error={error} onPinCompleted={onPinCompleted} />
    </Center>
  </ScrollContainer>
);
