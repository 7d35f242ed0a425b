/*
 * Shows a monthly top-up as the route's parameters describe it, and ends it at the press of a
 * button. The number goes to the deactivation mutation through useSubmission, and either outcome
 * replaces this screen with the result. Where the outcome is unknown, the top-ups are loaded again
 * to see whether one still runs for this number.
 */
import type { ReactNode } from 'react';

import { formatCurrency, formatDayFullMonthYear, formatMsisdn } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import { AccessibilityTitle } from '@/shell/accessibility';
import { useSubmission } from '@/shell/forms';
import { useAppNavigation, type ScreenProps } from '@/shell/navigation';
import {
  Box,
  CallIcon,
  CircledCalendarIcon,
  CircledCardIcon,
  CircledProfileIcon,
  Column,
  Expandable,
  ParseableUnorderedList,
  PrimaryButton,
  ScrollContainer,
  SimpleTile,
  Typography,
} from '@/ui-kit';

import { useTopUpDeactivationMutation, useTopUpsQuery } from './api';

const Fact = ({ icon, children }: { icon: ReactNode; children: string }) => (
  <SimpleTile border icon={icon}>
    <Typography variant="bodyMedium1">{children}</Typography>
  </SimpleTile>
);

/** A monthly top-up that runs, and the way to end it. */
export function ActiveTopUpView({ route }: ScreenProps<'ActiveTopUpView'>) {
  const { payer, amount, prepaidMsisdn, createdDate } = route.params.topUp;
  const { t } = useTranslation('ActiveTopUpView');
  const navigation = useAppNavigation();
  // Only refetch is taken, for the search below; the facts on the screen come from the route.
  const { refetch } = useTopUpsQuery(payer, false);
  const { submit, isSubmitting } = useSubmission(useTopUpDeactivationMutation(payer), {
    holds: true,
    ifUnknown: {
      place: 'topUps',
      // Gives true if the list came and holds no active top-up for this number, and undefined
      // otherwise. A top-up that still runs makes runs true, and without a list runs is undefined;
      // both end as undefined, so neither is reported as a definite false.
      find: async () => {
        const { topUps } = (await refetch()).data ?? {};
        const runs = topUps?.some((one) => one.prepaidMsisdn === prepaidMsisdn && one.status === 'active');
        return runs === false || undefined;
      },
    },
    // replace takes this screen off the stack, so the way back from the result does not lead to
    // the button for a top-up that has already ended.
    onDone: () => navigation.replace('TopUpDeactivationResultView', { success: true }),
    onFailed: () => navigation.replace('TopUpDeactivationResultView', { success: false }),
  });

  return (
    <ScrollContainer>
      <CallIcon marginBottom={16} />
      <AccessibilityTitle>{t('Title')}</AccessibilityTitle>
      <Expandable marginBottom={24} accessibilityDescriptionHint={t('Description.Hint')}>
        <ParseableUnorderedList text={t('Description')} />
      </Expandable>
      <Column gap={8}>
        {amount === undefined ? null : (
          <Fact icon={<CircledCardIcon />}>{t('Amount', { amount: formatCurrency(amount) })}</Fact>
        )}
        <Fact icon={<CircledProfileIcon />}>
          {t('PrepaidMsisdn', { msisdn: formatMsisdn(prepaidMsisdn) })}
        </Fact>
        {createdDate ? (
          <Fact icon={<CircledCalendarIcon />}>
            {t('ActivationDate', { date: formatDayFullMonthYear(createdDate) })}
          </Fact>
        ) : null}
      </Column>
      <Box flexGrow={1} minHeight={24} />
      <PrimaryButton isLoading={isSubmitting} onPress={() => submit({ prepaidMsisdn })}>
        {t('ResignButton')}
      </PrimaryButton>
    </ScrollContainer>
  );
}
