/*
 * Draws one payable thing as a checkbox with words beside it. The due line is worked out from the
 * payment date, and is used both on the tile and in the label that a screen reader speaks. The
 * caller keeps the checked state and brings the amount already formatted.
 */
import { useTranslation } from '@/core/i18n';
import { Box, CheckBox, CheckBoxWords, Column, Pressable, Row, Tile, Typography, useReTheme } from '@/ui-kit';
import { formatToMMDDUserFriendly } from '@/core/format';

import { getDaysOverdue } from './billCheckboxes';

interface PayableTileProps {
  title: string;
  /** A line under the title. */
  detail?: string;
  paymentDate?: string;
  amount: string;
  checked: boolean;
  /**
   * Carries no new value: the caller works out the next state itself.
   */
  onCheck: () => void;
  /** Opens what the tile is about. */
  onPress?: () => void;
}

/** Something to pay: what it is, when it is due, how much is left, and whether the customer pays it now. */
export function PayableTile({
  title,
  detail,
  paymentDate,
  amount,
  checked,
  onCheck,
  onPress,
}: PayableTileProps) {
  const { t } = useTranslation('PostpaidPaymentView');
  const { contrastRed } = useReTheme().components.Typography;
  // Only more than 0 days counts as overdue, so a result of 0 still shows the date.
  const delayDays = getDaysOverdue(paymentDate);
  const isOverdue = delayDays > 0;
  // With 3 days overdue the line gives the delay and turns red; otherwise it gives the date to pay
  // by. With neither it is empty, and the line is left out.
  const due = isOverdue
    ? t('DelayDays', { delayDays })
    : paymentDate && t('PaymentTo', { dateUnpaid: formatToMMDDUserFriendly(paymentDate) });

  // Built once, because the same words go into either of the two wrappers below.
  const content = (
    <Row flexWrap="wrap" alignItems="center" columnGap={16} rowGap={4}>
      <Column flexGrow={1} flexShrink={1}>
        <Typography variant="bodyMedium2">{title}</Typography>
        {detail ? <Typography variant="bodySmall1">{detail}</Typography> : null}
        {due ? (
          <Typography variant="bodySmall1" color={isOverdue ? contrastRed : undefined}>
            {due}
          </Typography>
        ) : null}
      </Column>
      {/* It shrinks for the same reason as in TextWithAmount. */}
      <Typography variant="bodyMedium2" fontVariant={['tabular-nums']} flexShrink={1}>
        {amount}
      </Typography>
    </Row>
  );

  // With `onPress`, the words open the details and only the box toggles; without it, the words
  // toggle too. The box's label repeats everything visible, as the words lie outside the box.
  // Missing parts are filtered out first, so a tile without a detail reads as title, full stop,
  // due line, then the amount, with no stray stop between.
  return (
    <Tile marginBottom={8}>
      <Tile.Header>
        <Row flex={1} alignItems="center">
          <CheckBox
            checked={checked}
            onPress={onCheck}
            accessibilityLabel={[title, detail, due].filter(Boolean).join('. ') + ` ${amount}`}
          />
          {onPress ? (
            <Box flex={1} marginLeft={12}>
              <Pressable onPress={onPress}>{content}</Pressable>
            </Box>
          ) : (
            <CheckBoxWords onPress={onCheck}>{content}</CheckBoxWords>
          )}
        </Row>
      </Tile.Header>
    </Tile>
  );
}
