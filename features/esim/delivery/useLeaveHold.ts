import { usePreventRemove } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { useAppNavigation, useWayBack } from '@/shell/navigation';

import { endExchangeHold, holdExchange } from '../exchangeHold';
import { useExchangeUnderWay } from '../useExchangeUnderWay';
import { useEsimFileAlert } from './useEsimFileAlert';
import type { ProfileFile } from './useProfileFile';

/** Lets nobody leave by accident before the document has been downloaded. Returns the way home. */
export function useLeaveHold({ isDownloaded, download }: ProfileFile) {
  const navigation = useAppNavigation();
  const { showAlert } = useEsimFileAlert();
  const [isLeaving, setLeaving] = useState(false);
  const isHeld = !isDownloaded && !isLeaving;
  usePreventRemove(isHeld, () => showAlert(download, () => setLeaving(true)));
  const goHome = () => navigation.popTo('AuthenticatedHomeView', { screen: 'MainFlow' });
  useWayBack(goHome);

  // Not with the download: the app may be closed while the customer is still in the phone's settings with the code. And not
  // when a message leads home from there: only the customer's own ways out are a `popTo`.
  const { forget } = useExchangeUnderWay();
  const forgetIfFree = useEffectEvent((way: string) => {
    if (!isHeld && way === 'POP_TO') forget();
  });
  useEffect(
    () => navigation.addListener('beforeRemove', ({ data }) => forgetIfFree(data.action.type)),
    [navigation],
  );

  const finish = useEffectEvent(() => {
    if (isLeaving) goHome();
    // Only now: a link that has waited leads on from home.
    endExchangeHold();
  });
  useEffect(() => {
    if (isHeld) holdExchange();
    else finish();
  }, [isHeld]);
  useEffect(() => endExchangeHold, []);
  return goHome;
}
