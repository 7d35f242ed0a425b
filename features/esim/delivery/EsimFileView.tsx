import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { selectSelectedDeviceDestination, useAppSelector } from '@/core/store';
import { useAppNavigation, type ScreenProps } from '@/shell/navigation';
import { LoadFailed } from '@/shell/screens';
import { ScrollContainer, SkeletonTile } from '@/ui-kit';

import { useGetEsimProfile } from './api';
import { buildErrorResponse } from '../failure/eSimErrors';
import { useSelectedNumber } from '../useSelectedNumber';
import { EsimFileCurrent } from './EsimFileCurrent';
import { EsimFileOther } from './EsimFileOther';
import { useLeaveHold } from './useLeaveHold';
import { useProfileFile } from './useProfileFile';

/** Hands the new eSIM over. */
export function EsimFileView({ route }: ScreenProps<'EsimFileView'>) {
  const navigation = useAppNavigation();
  const msisdn = useSelectedNumber();
  const isForThisDevice = useAppSelector(selectSelectedDeviceDestination) === 'CURRENT';
  const { data: profile, isLoading, refetch } = useGetEsimProfile(msisdn);
  const file = useProfileFile(msisdn);
  // The card that was in use before: the order has never arrived, and its code is of no use any more.
  const isOldCard = Boolean(profile?.simCardNumber) && profile?.simCardNumber === route.params?.cardBefore;
  const goHome = useLeaveHold(file, !isOldCard);
  useFocusEffect(
    useCallback(() => {
      if (isOldCard)
        navigation.replace('ESimErrorView', { error: buildErrorResponse('sim_exchange_problem') });
    }, [isOldCard, navigation]),
  );

  // An answer without any code is of no more use than none.
  const hasCodes = Object.values(profile ?? {}).some(Boolean);
  if (!hasCodes && !isLoading) return <LoadFailed onRetry={() => void refetch()} />;
  if (!profile || isOldCard) {
    return (
      <ScrollContainer>
        <SkeletonTile />
      </ScrollContainer>
    );
  }
  return isForThisDevice ? (
    <EsimFileCurrent profile={profile} file={file} />
  ) : (
    <EsimFileOther profile={profile} file={file} onClose={goHome} />
  );
}
