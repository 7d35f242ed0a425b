/*
 * Draws one group of radio buttons for one account, from the account's details. The selected
 * number lives in the shared context, so the groups of several accounts act as one choice: picking
 * a number in one group leaves the others without a match.
 */
import { useChangeContext } from '@/core/accounts';
import { useGetClientBillingAccountDetails } from '@/core/api';
import { formatCurrency, formatMsisdn, formatPositiveNumber } from '@/core/format';
import { useContacts } from '@/shell/contacts';
import { Column, RadioButton, RadioGroup, Row, Typography } from '@/ui-kit';

/** The numbers of a prepaid account with what is left on each; the chosen one is topped up. */
export function TopUpNumberSelector({ billAccount }: { billAccount: string }) {
  const { data } = useGetClientBillingAccountDetails(billAccount);
  const { selectedMsisdn, setMsisdnContext } = useChangeContext();
  const { getContactName } = useContacts();

  // A press changes the selected number for everything that reads this context, not just for this
  // list. Until the details arrive the group has no buttons.
  return (
    <RadioGroup framed value={selectedMsisdn} onPress={setMsisdnContext}>
      {data?.subscriptions?.map(({ msisdn, balance }) => {
        // A known contact takes the main line and moves the number to a smaller one below; without
        // a name the number itself is the main line.
        const name = getContactName(msisdn);
        return (
          <RadioButton key={msisdn} value={msisdn}>
            <Row flexWrap="wrap" alignItems="center" justifyContent="space-between" columnGap={16}>
              <Column>
                {name ? <Typography variant="bodyMedium2">{name}</Typography> : null}
                <Typography variant={name ? 'bodySmall1' : 'bodyMedium2'}>{formatMsisdn(msisdn)}</Typography>
              </Column>
              <Typography variant="bodyMedium2" fontVariant={['tabular-nums']}>
                {formatCurrency(formatPositiveNumber(balance?.amount))}
              </Typography>
            </Row>
          </RadioButton>
        );
      })}
    </RadioGroup>
  );
}
