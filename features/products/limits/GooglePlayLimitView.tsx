/*
 * Shows the store limit of the selected number with its usage, and leads on to the change form or
 * to the consents. The limit is read first; its consentParams then feed the query for the matching
 * consent, which openConsent passes along if it has arrived. A failed first load shows a retry,
 * while the buttons stay usable.
 */
import { useChangeContext } from '@/core/accounts';
import { formatShortCurrency } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import { useAppNavigation } from '@/shell/navigation';
import { Box, LoadProblem, PrimaryButton, ScrollContainer, SecondaryButton, Typography } from '@/ui-kit';

import { GooglePlayDescription } from './GooglePlayDescription';
import { LimitOverview } from './LimitOverview';
import { useGetConsentQuery, useGetGooglePlayLimitQuery } from './api';
import { useLimitReport } from './useLimitReport';

/** How much of the purchases in the store may go on the bill. */
export function GooglePlayLimitView() {
  const { t } = useTranslation('GooglePlayLimitView');
  const navigation = useAppNavigation();
  const { selectedMsisdn = '' } = useChangeContext();
  const { data, isLoading, isLoadingError, refetch } = useGetGooglePlayLimitQuery(selectedMsisdn);
  // Waits for the limit: without a consentType from consentParams this query stays disabled and
  // consent is undefined.
  const { data: consent } = useGetConsentQuery(selectedMsisdn, data?.consentParams);
  // Boolean(data) marks the limit as known, so a limit of 0 is reported too.
  useLimitReport('google_play_limit_view', Boolean(data), data?.amount);

  /** Without the consent itself the customer finds it among the others. */
  const openConsent = () => {
    const level = (data?.consentParams?.level ?? 'subscription').toLowerCase();
    // The order of the spreads matters: fields of the consent win over the parameters, and the
    // lower-case level wins over both. With no consent loaded, chosen is undefined.
    const chosen = consent && {
      consent: { ...data?.consentParams, ...consent, level },
      holder: { msisdn: selectedMsisdn },
    };
    navigation.navigate('ManageConsentsGroup', { chosen });
  };

  return (
    <ScrollContainer>
      <LimitOverview
        title={t('Header')}
        description={<GooglePlayDescription />}
        hint={t('Description')}
        total={data?.amount}
        formatTotal={formatShortCurrency}
        used={data?.usage}
        isLoading={isLoading}
      />
      {isLoadingError && <LoadProblem onRetry={refetch} />}
      <Typography variant="bodyMedium1" marginTop={24}>
        {t('Disclaimer')}
      </Typography>
      <Box flexGrow={1} minHeight={24} />
      <PrimaryButton onPress={() => navigation.navigate('ChangeGooglePlayLimitsView')}>
        {t('ChangeButton')}
      </PrimaryButton>
      <SecondaryButton marginTop={16} onPress={openConsent}>
        {t('ConsentsButton')}
      </SecondaryButton>
    </ScrollContainer>
  );
}
