import { usePreventRemove } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { useAppNavigation, useWayBack } from '@/shell/navigation';

import { endExchange, holdExchange } from '../exchangeHold';
import { useEsimFileAlert } from './useEsimFileAlert';
import type { ProfileFile } from './useProfileFile';

/** Lets nobody leave by accident before the document has been downloaded. Returns the way home. */
export function useLeaveHold({ isDownloaded, download }: ProfileFile) {
  const navigation = useAppNavigation();
  const { showAlert } = useEsimFileAlert();
  const [isLeaving, setLeaving] = useState(false);
  const isHeld = !isDownloaded && !isLeaving;
  usePreventRemove(isHeld, () => showAlert(download, () => setLeaving(true)));
  useEffect(() => {
    if (isHeld) holdExchange();
    else endExchange();
  }, [isHeld]);
  useEffect(() => endExchange, []);

  const goHome = () => navigation.popTo('AuthenticatedHomeView', { screen: 'MainFlow' });
  useWayBack(goHome);
  const leave = useEffectEvent(goHome);
  // The hold has to be lifted first.
  useEffect(() => {
    if (isLeaving) leave();
  }, [isLeaving]);
  return goHome;
}
