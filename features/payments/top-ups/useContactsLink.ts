import { t } from '@/core/i18n';
import { showSystemAlert } from '@/platform/alert';
import { useContacts } from '@/shell/contacts';
import { useAppNavigation } from '@/shell/navigation';
import { useLogout } from '@/shell/session';

/** Leads to the phone book, or to the system's settings where the app may not read it. */
export function useContactsLink() {
  const navigation = useAppNavigation();
  const { contactPermissionStatus, setAccessToContacts } = useContacts();
  const { waitForRestart } = useLogout();

  const openSettings = () => {
    void setAccessToContacts();
    // A changed permission may end the app: the session must not outlive it.
    void waitForRestart();
  };
  return async () => {
    if ((await contactPermissionStatus()) === 'granted') {
      navigation.navigate('ContactsListView');
      return;
    }
    showSystemAlert(t('TopUpsView:ContactAllowAlert'), t('TopUpsView:ContactAllowAlertDescription'), [
      { text: t('TopUpsView:ContactAllowAlertDeny.Button'), style: 'cancel' },
      { text: t('TopUpsView:ContactAllowAlertAccept.Button'), onPress: openSettings },
    ]);
  };
}
