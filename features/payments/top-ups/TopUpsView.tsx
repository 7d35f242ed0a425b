/*
 * Lays out the form that orders a top-up and connects three hooks that do the work. `usePayer`
 * tells which number pays and which amounts it may pay for, `useTopUps` holds the input and sends
 * the order, and `useContactsLink` leads to the phone book. The payer's state governs the rest:
 * its amounts fill the grid, and its permission decides what the main button does.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { AccountType } from '@/core/api';
import { useEventPublisher } from '@/core/events';
import { formatShortCurrency } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import { AccessibilityTitle } from '@/shell/accessibility';
import { SelectedContextTile } from '@/shell/context';
import { InvalidNote, PhoneField } from '@/shell/forms';
import { useAppNavigation } from '@/shell/navigation';
import {
  Box,
  LinkButton,
  LoadProblem,
  PrimaryButton,
  RadioButton,
  RadioGroup,
  ScrollContainer,
  SecondaryButton,
  SectionTitle,
  SkeletonTile,
  TileGrid,
  Typography,
} from '@/ui-kit';

import { useContactsLink } from './useContactsLink';
import { usePayer } from './usePayer';
import { useTopUps } from './useTopUps';

/** Tops up a prepaid number on the bill of the selected one. */
export function TopUpsView() {
  const { t } = useTranslation('TopUpsView');
  const navigation = useAppNavigation();
  // Has to come before the form, which takes its number and amounts. This hook also raises the
  // alert about a number that may not pay, so the view need not do that on opening.
  const payer = usePayer();
  const form = useTopUps(payer.selectedMsisdn, payer.amounts);
  const openContacts = useContactsLink();
  const { contextMsisdn, publishEventBasic } = useEventPublisher();
  // `useFocusEffect` runs again whenever its callback changes. Without `useCallback` the event
  // would go out after every render; with it, it goes out on focus, and again when the context
  // number changes while the screen is in front.
  useFocusEffect(
    useCallback(
      () => publishEventBasic('topup_screen_view', contextMsisdn),
      [publishEventBasic, contextMsisdn],
    ),
  );

  // The main button depends on the payer first. A failed load disables it, since nobody knows then
  // whether the number may pay, and the customer can retry above. A number that is known but not
  // allowed leaves it enabled, yet a press repeats the alert instead of submitting.
  return (
    <ScrollContainer>
      <AccessibilityTitle marginBottom={16}>{t('Title')}</AccessibilityTitle>
      <Typography variant="bodyMedium1" marginBottom={24}>
        {t('Description')}
      </Typography>
      <SelectedContextTile filter={AccountType.POSTPAID} changeContextAllowed />
      <PhoneField
        label={t('SelectNumberTitle')}
        defaultValue={form.msisdn}
        onChangeText={form.setMsisdn}
        error={form.isNumberWrong ? t('IncorrectMsisdn') : undefined}
      />
      <LinkButton hideIcon alignSelf="flex-end" marginTop={8} onPress={openContacts}>
        {t('ContactList')}
      </LinkButton>

      <SectionTitle marginTop={24}>{t('TopUpAmount')}</SectionTitle>
      {payer.isLoading && <SkeletonTile />}
      {payer.hasFailed && <LoadProblem onRetry={payer.refetch} />}
      <TileGrid
        values={payer.amounts}
        columns={3}
        active={form.amount}
        error={form.isAmountMissing}
        onPress={form.setAmount}
        renderComponent={(amount) => (
          <Typography variant="bodyMedium2" textAlign="center">
            {formatShortCurrency(amount)}
          </Typography>
        )}
      />
      <InvalidNote>
        {form.isAmountMissing ? t('GooglePlayLimitView:Input.Error.Required') : undefined}
      </InvalidNote>

      <SectionTitle marginTop={24}>{t('TopUpType')}</SectionTitle>
      <RadioGroup framed value={form.type} onPress={form.setType} accessibilityLabel={t('TopUpType')}>
        <RadioButton value="single">
          <Typography variant="bodyMedium1">{t('TopUpType.Single')}</Typography>
        </RadioButton>
        <RadioButton value="automatic">
          <Typography variant="bodyMedium1">{t('TopUpType.Automatic')}</Typography>
        </RadioButton>
      </RadioGroup>

      <Box flexGrow={1} minHeight={24} />
      <PrimaryButton
        disabled={payer.hasFailed}
        isLoading={payer.isLoading || form.isSending}
        onPress={payer.isAllowed ? form.submit : payer.showNumberAlert}
      >
        {t('Button.Next')}
      </PrimaryButton>
      <SecondaryButton marginTop={16} onPress={() => navigation.navigate('TopUpHistoryView')}>
        {t('Button.History')}
      </SecondaryButton>
    </ScrollContainer>
  );
}
