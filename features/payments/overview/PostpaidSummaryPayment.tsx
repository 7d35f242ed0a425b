/*
 * Draws the bar with the total of the chosen bills and the payment button. It keeps no state: the
 * total and the checkbox state come from the payments screen, and presses go back through the two
 * callbacks. Whether the total is above zero decides both the form of the sum and whether the
 * button works.
 */
import { formatCurrency } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import {
  accessibleGroup,
  BottomBar,
  Box,
  CheckBox,
  CheckBoxWords,
  PrimaryButton,
  Row,
  Separator,
  Typography,
} from '@/ui-kit';

interface PostpaidSummaryPaymentProps {
  selectAllChecked: boolean;
  selectAllCheckboxes: () => void;
  totalAmount: number;
  onSummaryPress: () => void;
}

/** What the chosen bills come to, and the way to pay them: in view however many accounts there are. */
export function PostpaidSummaryPayment({
  selectAllChecked,
  selectAllCheckboxes,
  totalAmount,
  onSummaryPress,
}: PostpaidSummaryPaymentProps) {
  const { t } = useTranslation('PaymentsMainView');
  const amount = formatCurrency(totalAmount);
  const hasAmount = totalAmount > 0;
  // One label for both forms, so a screen reader hears words and amount together, for example "Do
  // zapłaty 110,10 zł".
  const label = `${t('ToPay')} ${amount}`;
  const sum = (
    <Row flexWrap="wrap" alignItems="center" justifyContent="space-between" columnGap={16}>
      <Typography variant="bodyMedium1">{t('ToPay')}</Typography>
      <Typography variant="introText2" fontVariant={['tabular-nums']}>
        {amount}
      </Typography>
    </Row>
  );
  // With nothing to pay the checkbox gives way to a plain group, and the button is disabled.
  // Otherwise the box and the words beside it call the same function, so the whole sum can be
  // pressed.
  return (
    <>
      <Separator />
      <BottomBar gap={12} paddingTop={12}>
        {hasAmount ? (
          <Row alignItems="center">
            <CheckBox checked={selectAllChecked} onPress={selectAllCheckboxes} accessibilityLabel={label} />
            <CheckBoxWords onPress={selectAllCheckboxes}>{sum}</CheckBoxWords>
          </Row>
        ) : (
          <Box {...accessibleGroup} accessibilityLabel={label}>
            {sum}
          </Box>
        )}
        <PrimaryButton disabled={!hasAmount} onPress={onSummaryPress}>
          {t('SubmitButton')}
        </PrimaryButton>
      </BottomBar>
    </>
  );
}
