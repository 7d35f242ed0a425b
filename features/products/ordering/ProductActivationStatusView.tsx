/*
 * Shows how a change ended and offers the way on. The route brings the outcome, the operation and
 * any error code, while the product itself comes from the current selection. A refused order with
 * a curable code gets its own title, a description and a top-up, and other failures get the
 * general title of their operation. The main button and the way back share one closing function,
 * so both lead to the same place.
 */
import { formatDateWithTime, formatToMMDDUserFriendly } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import { usePrepaidPayments } from '@/features/payments';
import { OutcomeIcon, ResultScreen } from '@/shell/forms';
import { useAppNavigation, useWayBack, type RouteName, type ScreenProps } from '@/shell/navigation';
import { RatingAppTile } from '@/shell/rating';
import { BankCardTile, FailureIcon, SecondaryButton } from '@/ui-kit';

import { DateFact, NumberFact, PriceFact } from '../details/ProductFacts';
import { useProductActivationInfo } from '../details/useProductActivationInfo';
import { useSelectedProduct } from '../useSelectedProduct';

/** Refusals that a top-up can heal. */
const curable = ['insufficient_funds', 'lifecycle_status_restricted'] as const;

/** What became of an order, or of giving up a product. */
export function ProductActivationStatusView({ route }: ScreenProps<'ProductActivationStatusView'>) {
  const { status, operation, deactivationDate, errorCode } = route.params;
  const { t } = useTranslation('ProductActivationStatusView');
  const navigation = useAppNavigation();
  const selected = useSelectedProduct();
  const { msisdn, product, priceList, isSubscription, card } = selected;
  // The flag is false after giving up a product, when no activation date is shown.
  const { activationDate } = useProductActivationInfo(selected, operation === 'activate');
  const { navigateToPayment } = usePrepaidPayments();
  const close = useClosing();
  useWayBack(close);
  const { name } = product;
  const isOrder = operation === 'activate';
  // `find` returns the matching literal, which then picks the translation keys:
  // `insufficient_funds` gives `Title.Error.insufficient_funds`, while `other` gives undefined and
  // so the title for the operation.
  const problem = !status && isOrder ? curable.find((code) => code === errorCode) : undefined;

  const title = () => {
    if (problem) return t(`Title.Error.${problem}`);
    return status ? t(`Title.Success.${operation}`, { name }) : t(`Title.Error.${operation}`, { name });
  };

  return (
    <ResultScreen
      icon={status ? <OutcomeIcon isDone /> : <FailureIcon accessibilityLabel={t('accessible:ErrorIcon')} />}
      title={title()}
      button={t(status ? 'Button.Close' : 'Button.Retry')}
      onPress={close}
    >
      {problem && t(`Description.${problem}`)}
      <PriceFact priceList={priceList} />
      {isSubscription && card?.cardNumberMask ? <BankCardTile cardNumber={card.cardNumberMask} /> : null}
      <NumberFact msisdn={msisdn} />
      {isOrder ? (
        <DateFact label={t('Label.Activation')} date={formatToMMDDUserFriendly(activationDate)} />
      ) : (
        <DateFact label={t('Label.Deactivation')} date={formatDateWithTime(deactivationDate)} />
      )}
      {status && isOrder && <RatingAppTile />}
      {problem && (
        // With the money there, the order can begin anew.
        <SecondaryButton
          onPress={() => navigateToPayment(() => navigation.popTo('ProductPriceInfoView'), true)}
        >
          {t('Button.TopUp')}
        </SecondaryButton>
      )}
    </ResultScreen>
  );
}

/**
 * The screens that count as the product's own when closing looks for where it was opened.
 */
const details: RouteName[] = ['ProductPriceInfoView', 'ActiveProductInfoView'];

/** Leads back to where the product was opened, past the choice of the number for it. */
function useClosing() {
  const navigation = useAppNavigation();
  return () => {
    const names = navigation.getState().routes.map(({ name }) => name);
    // The last match counts, as an earlier product may lie deeper in the stack. With home,
    // `SelectContextView`, `ProductPriceInfoView`, a form and this screen, `product` is 2, `first`
    // is 1, and popping 5 - 1 = 4 screens leaves home.
    const product = names.findLastIndex((name) => details.includes(name));
    const first = names[product - 1] === 'SelectContextView' ? product - 1 : product;
    // At 0 nothing would remain below, and without any product screen the index is -1. Both cases
    // go to the products' home instead.
    if (first > 0) navigation.pop(names.length - first);
    else navigation.replace('AuthenticatedHomeView', { screen: 'ProductsFlow' });
  };
}
