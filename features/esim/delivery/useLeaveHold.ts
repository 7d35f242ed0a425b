/*
 * Blocks removal of the screen while the document is missing and asks instead. Declining only sets
 * isLeaving; the render that follows lifts the hold, and an effect then goes home.
 */
import { usePreventRemove } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { guardPage } from '@/platform/backButton';
import { useAppNavigation, useWayBack } from '@/shell/navigation';

import { useEsimFileAlert } from './useEsimFileAlert';
import type { ProfileFile } from './useProfileFile';

/** Lets nobody leave by accident before the document has been downloaded, if there is one. Returns the way home. */
export function useLeaveHold({ isDownloaded, download }: ProfileFile, hasCard: boolean) {
  const navigation = useAppNavigation();
  const { showAlert } = useEsimFileAlert();
  const [isLeaving, setLeaving] = useState(false);
  // Any one of the three ends the hold: an old card, a finished download or a declined one.
  const isHeld = hasCard && !isDownloaded && !isLeaving;
  usePreventRemove(isHeld, () => showAlert(download, () => setLeaving(true)));
  useEffect(() => (isHeld ? guardPage() : undefined), [isHeld]);

  const goHome = () => navigation.popTo('AuthenticatedHomeView', { screen: 'MainFlow' });
  useWayBack(goHome);
  const finish = useEffectEvent(goHome);
  // Going home right from the question would meet the hold again, which stays until a render with
  // isLeaving true.
  useEffect(() => {
    if (isLeaving) finish();
  }, [isLeaving]);
  return goHome;
}
