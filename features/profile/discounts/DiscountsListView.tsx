/*
 * Shows the discounts of the number chosen in the discounts flow, split into those to be had and
 * those received, with the total below. The number comes from the flow's context and its discounts
 * from the loaded list. A tile still to be had leads to the marketing consents or to the green
 * invoice, whereas a received one leads nowhere.
 */
import { useChangeContext } from '@/core/accounts';
import { formatCurrency } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import { useAppNavigation } from '@/shell/navigation';
import { ScrollContainer, TextWithAmount, Tile, Typography } from '@/ui-kit';

import { NumberTile } from '../NumberTile';
import { DiscountTile } from './DiscountTile';
import { getDiscountMonth } from './getDiscountMonth';
import { useDiscountActor } from './useDiscountActor';
import { useDiscounts } from './useDiscounts';
import { useMarketingConsents } from './useMarketingConsents';

/** What one number saves, and what else it could. */
export function DiscountsListView() {
  const { t } = useTranslation('DiscountsListView');
  const navigation = useAppNavigation();
  const { setMsisdnContext } = useChangeContext();
  const [{ context }] = useDiscountActor();
  const { msisdn } = context;
  const { numbers } = useDiscounts();
  const openConsents = useMarketingConsents(msisdn);

  // While nothing has loaded, or if the number is not in the list, the empty object stands in:
  // both lists are empty and the total is undefined.
  const { discounts = [], totalAmount } = numbers?.find((one) => one.msisdn === msisdn) ?? {};
  // Both filters compare strictly, so a discount without a status appears in neither list. Of
  // Marketing false and eInvoice true, the first is available and the second received.
  const available = discounts.filter(({ status }) => status === false);
  const received = discounts.filter(({ status }) => status === true);

  const openNumber = () => {
    // Makes this number the current one before its view opens, since the route is given no number
    // of its own.
    setMsisdnContext(msisdn);
    navigation.navigate('MsisdnDetailsView');
  };
  // The number travels as a parameter, so the invoice screens know whose discount is being earned.
  const openInvoice = () => navigation.navigate('GreenInvoiceGroup', { discountOf: msisdn });
  return (
    <ScrollContainer>
      <NumberTile msisdn={msisdn} onPress={openNumber} />
      {available.length > 0 ? (
        <Typography variant="bodyMedium2" accessibilityRole="header" marginTop={32}>
          {t('DiscountsAvailable')}
        </Typography>
      ) : null}
      {available.map((discount, position) => (
        <DiscountTile
          key={position}
          discount={discount}
          onPress={discount.type === 'Marketing' ? openConsents : openInvoice}
        />
      ))}
      <Typography variant="bodyMedium2" accessibilityRole="header" marginTop={32}>
        {t('DiscountsReceived')}
      </Typography>
      {received.map((discount, position) => (
        <DiscountTile key={position} discount={discount} />
      ))}
      <Tile marginTop={8}>
        <Tile.Header alignItems="center">
          <TextWithAmount
            amount={
              <Typography variant="headline4" fontVariant={['tabular-nums']}>
                {formatCurrency(totalAmount)}
              </Typography>
            }
          >
            <Typography variant="bodyMedium2">{t('DiscountsSum') + getDiscountMonth()}</Typography>
          </TextWithAmount>
        </Tile.Header>
      </Tile>
    </ScrollContainer>
  );
}
