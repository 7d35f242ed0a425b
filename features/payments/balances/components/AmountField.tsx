/*
 * Draws a right-aligned label beside a numeric input. The text is kept by the caller: it comes in
 * as `amount`, and edits go out through `onChange` as typed, with no parsing or checking here.
 */
import { useTranslation } from '@/core/i18n';
import { Box, Input, Row, Typography } from '@/ui-kit';

/**
 * Kept outside the component so that each render passes the same object.
 */
const start = { start: 0, end: 0 };

interface AmountFieldProps {
  label: string;
  /**
   * Read out with the input, while `label` is hidden from Android's screen reader so that it is
   * not heard separately. The two may differ.
   */
  spokenLabel: string;
  amount: string;
  onChange: (amount: string) => void;
  isInvalid: boolean;
}

/** The amount that is paid, in złoty. */
export function AmountField({ label, spokenLabel, amount, onChange, isInvalid }: AmountFieldProps) {
  const { t } = useTranslation('PostpaidPaymentView');
  return (
    <Row gap={16} alignItems="flex-start">
      <Box flex={1} minHeight={48} justifyContent="center" importantForAccessibility="no-hide-descendants">
        <Typography variant="bodyLarge2" textAlign="right">
          {label}
        </Typography>
      </Box>
      <Input
        accessibilityLabel={`${spokenLabel}. ${t('accessible:zl')}`}
        accessibilityHint={t('zl')}
        keyboardType="numeric"
        textAlign="right"
        selection={start}
        defaultValue={amount}
        onChangeText={onChange}
        inputRightElement={<Typography variant="bodyMedium1">{t('zl')}</Typography>}
        invalid={isInvalid}
        invalidMessage={t('InvalidMessageInput')}
      />
    </Row>
  );
}
