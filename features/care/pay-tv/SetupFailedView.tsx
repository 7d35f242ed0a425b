import { LoadFailed } from '@/shell/screens';

import { useSevraboxSetupDataActor } from './useSevraboxSetupDataActor';

/** Trying again starts where the customer opened the flow. */
export function SetupFailedView() {
  const [, send] = useSevraboxSetupDataActor();
  return <LoadFailed onRetry={() => send('TryAgain')} />;
}
