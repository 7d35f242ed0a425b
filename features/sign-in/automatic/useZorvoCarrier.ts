import { useEffect, useState } from 'react';

import { getCarrierName } from '@/platform/carrier';

import { withTimeLimit } from './withTimeLimit';

const LOOKUP_LIMIT = 1000;

/** A phone that does not name its network is taken for one of the operator's: the operator will know. */
const isZorvo = (carrier: string | null) => /^(|--|zorvo)$/i.test(carrier?.trim() ?? '');

/** Whether the phone is on the operator's mobile network; undefined until it has told, a second at most. */
export function useZorvoCarrier() {
  const [isZorvoCarrier, setZorvoCarrier] = useState<boolean>();
  useEffect(() => {
    void withTimeLimit(getCarrierName(), LOOKUP_LIMIT)
      .catch(() => null)
      .then((carrier) => {
        console.info('[useZorvoCarrier]', carrier);
        setZorvoCarrier(isZorvo(carrier));
      });
  }, []);
  return { isZorvoCarrier };
}
