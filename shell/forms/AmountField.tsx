import { useTranslation } from '@/core/i18n';
import { Box, Input, Row, Typography, withText } from '@/ui-kit';

const selectsAll = { selectTextOnFocus: true };

interface AmountFieldProps {
  label: string;
  spokenLabel: string;
  amount: string;
  onChange: (amount: string) => void;
  isInvalid: boolean;
}

/** The amount that is paid, in złoty. */
export function AmountField({ label, spokenLabel, amount, onChange, isInvalid }: AmountFieldProps) {
  const { t } = useTranslation('PostpaidPaymentView');
  return (
    <Row flexWrap="wrap" columnGap={16} alignItems="flex-start">
      <Box minHeight={48} justifyContent="center" importantForAccessibility="no-hide-descendants">
        <Typography variant="bodyLarge2">{label}</Typography>
      </Box>
      <Input
        flexBasis={withText(100)}
        accessibilityLabel={`${spokenLabel}. ${t('accessible:zl')}`}
        accessibilityHint={t('zl')}
        keyboardType="numeric"
        textAlign="right"
        defaultValue={amount}
        // What is typed beside the old digits would be another amount, and far too high.
        fieldProps={selectsAll}
        onChangeText={onChange}
        inputRightElement={<Typography variant="bodyMedium1">{t('zl')}</Typography>}
        invalid={isInvalid}
        invalidMessage={t('InvalidMessageInput')}
      />
    </Row>
  );
}
