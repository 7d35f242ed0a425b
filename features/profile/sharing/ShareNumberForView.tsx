/*
 * Lists the contacts and sends the chosen one to the sharing flow as the person to share with.
 * Whoever is not listed can be typed in instead, which the flow answers with another screen.
 */
import { useTranslation } from '@/core/i18n';
import { useTitleAnnouncement } from '@/shell/accessibility';
import { ContactsList } from '@/shell/forms';

import { SharingTitle } from './SharingTitle';
import { useSharingDataActor } from './useSharingDataActor';

/** The person to share with, from the phone book. */
export function ShareNumberForView() {
  const { t } = useTranslation('ShareNumberForView');
  const [, send] = useSharingDataActor();
  useTitleAnnouncement(t('ViewTitles:ShareNumberForView'));

  // Hands no contact back to the list: the number is typed on the screen that this event leads to.
  const write = () => {
    send('WriteNumber');
    return undefined;
  };
  return (
    <ContactsList
      addNumberText={t('AddNumberTileText')}
      onAddNumber={write}
      onChoose={(shareContactFor) => send({ type: 'SelectNumber', shareContactFor })}
    >
      <SharingTitle />
    </ContactsList>
  );
}
