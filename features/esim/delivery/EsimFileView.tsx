import { selectSelectedDeviceDestination, useAppSelector } from '@/core/store';
import { LoadFailed } from '@/shell/screens';
import { ScrollContainer, SkeletonTile } from '@/ui-kit';

import { useGetEsimProfile } from './api';
import { useSelectedNumber } from '../useSelectedNumber';
import { EsimFileCurrent } from './EsimFileCurrent';
import { EsimFileOther } from './EsimFileOther';
import { useLeaveHold } from './useLeaveHold';
import { useProfileFile } from './useProfileFile';

/** Hands the new eSIM over. */
export function EsimFileView() {
  const msisdn = useSelectedNumber();
  const isForThisDevice = useAppSelector(selectSelectedDeviceDestination) === 'CURRENT';
  const { data: profile, isLoading, refetch } = useGetEsimProfile(msisdn);
  const file = useProfileFile(msisdn);
  const goHome = useLeaveHold(file);

  // An answer without any code is of no more use than none.
  const hasCodes = Object.values(profile ?? {}).some(Boolean);
  if (!hasCodes && !isLoading) return <LoadFailed onRetry={() => void refetch()} />;
  if (!profile) {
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
