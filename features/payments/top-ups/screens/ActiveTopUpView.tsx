/*
 * Shows a running monthly top-up and lets the customer end it. The facts come from the record in
 * the route's params, so the screen loads nothing before it can draw. A press on the button sends
 * the request and then moves on to the result screen, whether the request went through or not.
 */
import type { ReactNode } from 'react';

import { useChangeContext } from '@/core/accounts';
import { formatCurrency, formatDayFullMonthYear, formatMsisdn } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import { AccessibilityTitle } from '@/shell/accessibility';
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

import { useTopUpDeactivationMutation } from '../../api/topUps';

/**
 * `children` is typed as a string and not as a node, so a caller has to pass one finished,
 * translated text.
 */
const Fact = ({ icon, children }: { icon: ReactNode; children: string }) => (
  <SimpleTile border icon={icon}>
    <Typography variant="bodyMedium1">{children}</Typography>
  </SimpleTile>
);

/** A monthly top-up that runs, and the way to end it. */
export function ActiveTopUpView({ route }: ScreenProps<'ActiveTopUpView'>) {
  const { amount, prepaidMsisdn, createdDate } = route.params.topUp;
  const { t } = useTranslation('ActiveTopUpView');
  const navigation = useAppNavigation();
  const { selectedMsisdn = '' } = useChangeContext();
  const { mutateAsync, isLoading } = useTopUpDeactivationMutation(selectedMsisdn);

  // Waits for the answer before it navigates; meanwhile `isLoading` keeps the button in its
  // loading state.
  const deactivate = async () => {
    // Both outcomes become a boolean here, so a refused request does not reject out of the press
    // handler but reaches the result screen as `success: false`.
    const success = await mutateAsync({ prepaidMsisdn }).then(
      () => true,
      () => false,
    );
    // `replace` takes this screen off the stack, so going back does not lead to a top-up that may
    // just have been ended.
    navigation.replace('TopUpDeactivationResultView', { success });
  };

  return (
    <ScrollContainer>
      <CallIcon marginBottom={16} />
      <AccessibilityTitle>{t('Title')}</AccessibilityTitle>
      <Expandable marginBottom={24} accessibilityDescriptionHint={t('Description.Hint')}>
        <ParseableUnorderedList text={t('Description')} />
      </Expandable>
      <Column gap={8}>
        <Fact icon={<CircledCardIcon />}>{t('Amount', { amount: formatCurrency(amount) })}</Fact>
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
      <PrimaryButton isLoading={isLoading} onPress={deactivate}>
        {t('ResignButton')}
      </PrimaryButton>
    </ScrollContainer>
  );
}
