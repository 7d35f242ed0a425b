/*
 * Lists the consents of the selected number, or of the billing account where no number is
 * selected, and sends the one pressed to the flow. On arrival it may first switch the app's
 * selected number to the one the flow asks for, or to the customer's only one. The holder built
 * here goes along with the chosen consent, so the later screens change it for the same number or
 * account.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { useChangeContext } from '@/core/accounts';
import { useEventPublisher } from '@/core/events';
import { useTranslation } from '@/core/i18n';
import { SelectContext, SelectedContextTile } from '@/shell/context';
import { useAppNavigation } from '@/shell/navigation';
import { useRefetchWhenNotificationsDisabled } from '@/shell/inbox';
import { LoadFailed, ScreenSkeleton } from '@/shell/screens';
import { CircledPercentIcon, IconInformationTile, ScrollContainer, Typography } from '@/ui-kit';

import { consentsOfHolderKey } from './api';
import { ConsentTiles } from './ConsentTiles';
import { useConsentsActor } from './useConsentsActor';
import { useShownConsents } from './useShownConsents';

/** The consents of one number; whoever has several chooses first. */
export function ManageConsentsView() {
  const { t } = useTranslation('ManageConsentsView');
  const navigation = useAppNavigation();
  const { selectedMsisdn, selectedBillAccountCode, ...context } = useChangeContext();
  const { publishEventBasic } = useEventPublisher();
  const [{ context: flow }, send] = useConsentsActor();
  const { discountOf } = flow;

  // A number takes precedence; the account code counts only without one.
  const holder = selectedMsisdn ? { msisdn: selectedMsisdn } : { accountId: selectedBillAccountCode };
  const { data, isLoading, refetch } = useShownConsents(holder);
  // The key must name the same holder and purpose as the query it is meant to refresh, hence
  // "marketing" when the flow is about a discount.
  useRefetchWhenNotificationsDisabled(consentsOfHolderKey(holder, discountOf ? 'marketing' : undefined));

  const isFocused = useIsFocused();
  // An effect event sees the latest numbers and flow without making the effect run again when
  // these change.
  const arrive = useEffectEvent(() => {
    const only = context.msisdns.length === 1 ? context.msisdns[0] : undefined;
    const wanted = discountOf ?? only;
    // Switching and reporting exclude each other, so the view is not reported for a number about
    // to be replaced. With A selected and B wanted, the first run selects B; that change runs the
    // effect again, and now B is reported.
    if (wanted && wanted !== selectedMsisdn) context.setMsisdnContext(wanted);
    else if (selectedMsisdn) publishEventBasic('consents_list_view', selectedMsisdn);
  });
  // Runs on each return to the screen as well as on a change of number, so coming back from the
  // details reports the view again.
  useEffect(() => {
    if (isFocused) arrive();
  }, [isFocused, selectedMsisdn]);

  // The order matters: without a chosen context there is nothing to load, and missing data counts
  // as a failure only once loading is over.
  if (!context.isSelectedContext) return <SelectContext onlyMsisdns />;
  if (isLoading) return <ScreenSkeleton />;
  if (!data) return <LoadFailed onRetry={() => void refetch()} />;
  return (
    <ScrollContainer>
      <SelectedContextTile
        customOnPress={discountOf ? () => navigation.navigate('MsisdnDetailsView') : undefined}
      />
      <Typography variant="headline4" accessibilityRole="header" marginVertical={16}>
        {t('Title')}
      </Typography>
      {discountOf ? (
        <IconInformationTile
          marginBottom={16}
          icon={<CircledPercentIcon viewBox="0 0 36 18" marginLeft={-8} />}
          title={t('Banner.title')}
          content={t('Banner.content')}
        />
      ) : null}
      <ConsentTiles
        consents={data.consents ?? []}
        onOpen={(consent) => send({ type: 'SelectConsent', consent, holder })}
      />
    </ScrollContainer>
  );
}
