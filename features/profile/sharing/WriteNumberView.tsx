/*
 * Takes a phone number typed by hand and sends it to the sharing flow as the recipient. The typed
 * text stays as it is in state, while the cleaned number and its validity are worked out anew at
 * each render.
 */
import { useState } from 'react';

import { cleanUpMsisdn, isMsisdnValid } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import { PhoneField } from '@/shell/forms';
import { Box, PrimaryButton, ScrollContainer } from '@/ui-kit';

import { SharingTitle } from './SharingTitle';
import { useSharingDataActor } from './useSharingDataActor';

/** The number of a person who is not in the phone book. */
export function WriteNumberView() {
  const { t } = useTranslation('WriteNumberView');
  const [, send] = useSharingDataActor();
  const [typed, setTyped] = useState('');
  const [isRefused, setRefused] = useState(false);
  const msisdn = cleanUpMsisdn(typed);
  const isValid = isMsisdnValid(msisdn);

  // The keyboard can submit too, past the disabled button, so validity is checked again here. An
  // invalid number shows the error, and a valid one clears it and moves on.
  const submit = () => {
    setRefused(!isValid);
    // The empty name makes the next screen use the number as its title: 600300101 is passed on as
    // 48600300101 and shown as 600 300 101.
    if (isValid) send({ type: 'PassMsisdn', shareContactFor: { msisdn, name: '' } });
  };
  return (
    <ScrollContainer>
      <SharingTitle />
      <PhoneField
        label={t('ContactsListView:TileTitle')}
        error={isRefused ? t('Error.PhoneNumber') : undefined}
        defaultValue={typed}
        onChangeText={setTyped}
        onSubmit={submit}
      />
      <Box flexGrow={1} minHeight={24} />
      <PrimaryButton disabled={!isValid} onPress={submit}>
        {t('Next')}
      </PrimaryButton>
    </ScrollContainer>
  );
}
