import { useCallback } from 'react';

import {
  deleteAgreementName,
  selectAgreementName,
  setAgreementName,
  useAppDispatch,
  useAppSelector,
} from '@/core/store';

/** The customer's own names for instalment agreements. */
export function useAgreementName() {
  const dispatch = useAppDispatch();
  const names = useAppSelector(selectAgreementName);
  const getAgreementName = useCallback(
    (id: string, fallback?: string) => (Object.hasOwn(names, id) ? names[id] : fallback),
    [names],
  );
  const saveAgreementName = (id: string, name: string) =>
    dispatch(name === '' ? deleteAgreementName({ id }) : setAgreementName({ id, name }));

  return { getAgreementName, saveAgreementName };
}
