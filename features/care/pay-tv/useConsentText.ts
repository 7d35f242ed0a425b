import { useEffect } from 'react';

import { useSevraBoxConsentQuery } from './api';
import { useSevraboxSetupDataActor } from './useSevraboxSetupDataActor';

/** What the customer agrees to. Without it the flow cannot go on. */
export function useConsentText() {
  const [, send] = useSevraboxSetupDataActor();
  const { data, isLoading } = useSevraBoxConsentQuery();
  const isMissing = !isLoading && !data?.content;

  useEffect(() => {
    if (isMissing) send('Error');
  }, [isMissing, send]);
  return data?.content;
}
