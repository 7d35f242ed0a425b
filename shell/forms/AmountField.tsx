import { convertStringToNumber, formatDecimalNumber } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import { Box, Input, Row, Typography, withText } from '@/ui-kit';

const selectsAll = { selectTextOnFocus: true };

interface AmountFieldProps {
  label: string;
  spokenLabel?: string;
  amount: string;
  onChange: (amount: string) => void;
  /** What is wrong with the amount, if anything. */
  problem?: string;
}

/** An amount in złoty, typed with a comma. */
export function AmountField({ label, spokenLabel = label, amount, onChange, problem }: AmountFieldProps) {
  const { t } = useTranslation('PostpaidPaymentView');
  const tidyUp = () => {
    // What is missing or cannot be read stays as it is.
    const tidy = amount.trim() && formatDecimalNumber(convertStringToNumber(amount));
    if (tidy && tidy !== amount) onChange(tidy);
  };
  return (
    <Row flexWrap="wrap" columnGap={16} rowGap={4} alignItems="flex-start">
      <Box
        minHeight={48}
        flexShrink={1}
        justifyContent="center"
        importantForAccessibility="no-hide-descendants"
      >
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
        onEndEditing={tidyUp}
        inputRightElement={<Typography variant="bodyMedium1">{t('zl')}</Typography>}
        invalid={Boolean(problem)}
        invalidMessage={problem}
      />
    </Row>
  );
}
