/*
 * Hands the chosen number to the store and goes back. A number from the phone book is taken as it
 * stands, while a typed one is cleaned and checked before it is stored.
 */
import { cleanUpMsisdn, isMsisdnValid } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import { setSelectedContactMsisdn, useAppDispatch } from '@/core/store';
import { useTitleAnnouncement } from '@/shell/accessibility';
import { ContactsList } from '@/shell/forms';
import { useAppNavigation } from '@/shell/navigation';

/** Picks a number from the phone book, or one that is typed, for the screen below. */
export function ContactsListView() {
  const { t } = useTranslation('ContactsListView');
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  useTitleAnnouncement(t('ListTitle'));

  const pick = (msisdn: string) => {
    dispatch(setSelectedContactMsisdn(msisdn));
    navigation.goBack();
  };
  // Returns the text of the problem and stays on the screen if the number is invalid, or returns
  // undefined once it is picked.
  const pickTyped = (typed: string) => {
    const msisdn = cleanUpMsisdn(typed);
    if (!isMsisdnValid(msisdn)) return t('InvalidInput');
    pick(msisdn);
    return undefined;
  };

  return (
    <ContactsList
      addNumberText={t('AddNumberTile')}
      onAddNumber={pickTyped}
      onChoose={({ msisdn }) => pick(msisdn)}
    />
  );
}
