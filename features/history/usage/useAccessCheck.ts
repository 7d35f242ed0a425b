import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { readApiError, useGetClientStartupData } from '@/core/api';
import { useBusinessAccessDeniedAlert } from '@/shell/alerts';
import { useAppNavigation } from '@/shell/navigation';

const FORBIDDEN = 403;
const EXPECTATION_FAILED = 417;
const WEAK_LEVELS = ['restricted', 'basic'];

/** Failures that the customer has heard of. The screen below may read the same answer. */
const told = new WeakSet<object>();

/** Whether the operator says itself that the customer signed in with a code where it takes the e-password only. */
export function asksForPassword(error: unknown) {
  const { status, type } = readApiError(error);
  return status === EXPECTATION_FAILED || type === 'invalid_password_type';
}

/** A business that has not signed in with its e-password is asked to, once for each refusal. */
export function useAccessCheck(error: unknown) {
  const navigation = useAppNavigation();
  const isFocused = useIsFocused();
  const { data } = useGetClientStartupData();
  const showBusinessAccessDeniedAlert = useBusinessAccessDeniedAlert();

  const { status, type } = readApiError(error);
  const isForbidden = status === FORBIDDEN || type === 'access_denied';
  const isWeak = data?.type === 'business' && WEAK_LEVELS.includes(data.accessLevel ?? '');
  const isRefused = asksForPassword(error) || (isForbidden && isWeak);

  const tell = useEffectEvent((refusal: object) => {
    if (told.has(refusal)) return;
    told.add(refusal);
    showBusinessAccessDeniedAlert(() => navigation.goBack());
  });
  useEffect(() => {
    if (isRefused && isFocused) tell(error as object);
  }, [isRefused, isFocused, error]);
}
