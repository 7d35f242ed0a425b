import { useState } from 'react';

import { convertStringToNumber, formatDecimalNumber } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import { Box, Input, Row, Typography, withText } from '@/ui-kit';

const NOTHING = '0,00';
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
  // Whoever deletes the 5 of "50,00" goes on typing there.
  const [typed, setTyped] = useState<string>();
  const isNothing = amount === NOTHING && typed !== NOTHING;
  const tidyUp = () => {
    setTyped(undefined);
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
        keyboardType="decimal-pad"
        textAlign="right"
        // What is typed beside the old digits would be another amount, and far too high.
        defaultValue={isNothing ? '' : amount}
        placeholder={isNothing ? NOTHING : undefined}
        fieldProps={selectsAll}
        onChangeText={(text) => {
          setTyped(text);
          onChange(text);
        }}
        onEndEditing={tidyUp}
        inputRightElement={<Typography variant="bodyMedium1">{t('zl')}</Typography>}
        invalid={Boolean(problem)}
        invalidMessage={problem}
      />
    </Row>
  );
}
