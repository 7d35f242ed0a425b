import { usePreventRemove } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { useAppNavigation } from '@/shell/navigation';

import { useEsimFileAlert } from './useEsimFileAlert';
import type { ProfileFile } from './useProfileFile';

/** Lets nobody leave by accident before the document has been downloaded. Returns the way home. */
export function useLeaveHold({ isDownloaded, download }: ProfileFile) {
  const navigation = useAppNavigation();
  const { showAlert } = useEsimFileAlert();
  const [isLeaving, setLeaving] = useState(false);
  usePreventRemove(!isDownloaded && !isLeaving, () => showAlert(download, () => setLeaving(true)));

  const goHome = () => navigation.popTo('AuthenticatedHomeView', { screen: 'MainFlow' });
  const leave = useEffectEvent(goHome);
  // The hold has to be lifted first.
  useEffect(() => {
    if (isLeaving) leave();
  }, [isLeaving]);
  return goHome;
}
