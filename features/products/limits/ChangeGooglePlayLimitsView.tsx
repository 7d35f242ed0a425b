/*
 * Lets the customer type a new store limit and sends it once checkNewLimit finds nothing wrong
 * with the text. Both outcomes replace this form with the result screen, so going back from there
 * does not return to the form. A failure that tellsRestriction already reports leaves the form
 * open.
 */
import { useState } from 'react';

import { useChangeContext } from '@/core/accounts';
import { convertStringToNumber, formatCurrency, formatCurrencyInteger } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import { AccessibilityTitle } from '@/shell/accessibility';
import { useOwnershipRestrictionAlert } from '@/shell/alerts';
import { AmountField, useSubmission } from '@/shell/forms';
import { useAppNavigation } from '@/shell/navigation';
import { Box, Expandable, PrimaryButton, ScrollContainer, Typography } from '@/ui-kit';

import { checkNewLimit, MAX_LIMIT } from './checkNewLimit';
import { GooglePlayDescription } from './GooglePlayDescription';
import { useGetGooglePlayLimitQuery, usePostGooglePlayLimitMutation } from './api';

/** Orders another limit for the store. */
export function ChangeGooglePlayLimitsView() {
  const { t } = useTranslation('GooglePlayLimitView');
  const navigation = useAppNavigation();
  const { selectedMsisdn: msisdn = '' } = useChangeContext();
  const { data, refetch } = useGetGooglePlayLimitQuery(msisdn);
  const { tellsRestriction } = useOwnershipRestrictionAlert();
  const { submit, isSubmitting } = useSubmission(usePostGooglePlayLimitMutation(msisdn), {
    holds: true,
    ifUnknown: {
      place: 'limits',
      // Compares the limit read afresh with the one ordered: after an order of 20, a limit of 20
      // gives true, while 50 gives undefined rather than false, so a mismatch is not reported as a
      // definite answer.
      find: async ({ amount }) => (await refetch()).data?.amount === amount || undefined,
    },
    onDone: (_answer, { amount }) =>
      navigation.replace('ChangeLimitsResultView', { isSuccess: true, amount }),
    onFailed: (error) => {
      if (!tellsRestriction(error, msisdn))
        navigation.replace('ChangeLimitsResultView', { isSuccess: false });
    },
  });
  const [text, setText] = useState('0,00');
  const [problem, setProblem] = useState<string>();

  // Checks the text on each press and stores the outcome, so an earlier message disappears once
  // the text is right. Until the current limit is known, data?.amount is undefined and the
  // same-amount check cannot match; the other checks still apply.
  const order = () => {
    const found = checkNewLimit(text, data?.amount);
    setProblem(found);
    if (!found) submit({ amount: convertStringToNumber(text) });
  };

  return (
    <ScrollContainer>
      <AccessibilityTitle>{t('ChangeLimitHeader')}</AccessibilityTitle>
      <Expandable marginBottom={24}>
        <GooglePlayDescription />
      </Expandable>
      <Typography variant="bodyMedium1" marginBottom={24}>
        {`${t('ActiveLimit')} ${formatCurrency(data?.amount)}`}
      </Typography>
      <AmountField
        label={`${t('SetLimit')} (0-${formatCurrencyInteger(MAX_LIMIT)})`}
        amount={text}
        onChange={setText}
        problem={problem}
      />
      <Box flexGrow={1} minHeight={24} />
      <PrimaryButton isLoading={isSubmitting} onPress={order}>
        {t('Change')}
      </PrimaryButton>
    </ScrollContainer>
  );
}
