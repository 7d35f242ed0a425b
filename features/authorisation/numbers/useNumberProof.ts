import type { SsoVerificationRequest } from '@/core/api';
import { usePasswordEncryption } from '@/core/crypto';
import {
  selectSsoAuthorizationPhoneNumberState,
  selectSsoAuthorizationPhonePrefixState,
  selectSsoSecret,
  SsoAuthorizationType,
  useAppSelector,
} from '@/core/store';
import { useOnboardingActor } from '@/shell/machines';

/** What the operator takes as the proof of a number: the owner's PESEL, or a code of the number, encrypted. */
export function useNumberProof() {
  const [{ context }] = useOnboardingActor();
  const encrypt = usePasswordEncryption();
  const mode = context.ssoAuthorizationType;

  return async (secret: string): Promise<SsoVerificationRequest> =>
    mode === SsoAuthorizationType.PUK
      ? { processType: 'verification', password: await encrypt(secret) }
      : {
          processType: mode === SsoAuthorizationType.ZK5 ? 'restore_password' : 'verification',
          personalId: secret,
        };
}

/** The number that a code is to add, with the proof that the operator has taken before. */
export function useProvedNumber() {
  const prefix = useAppSelector(selectSsoAuthorizationPhonePrefixState);
  const number = useAppSelector(selectSsoAuthorizationPhoneNumberState);
  const secret = useAppSelector(selectSsoSecret);
  const prove = useNumberProof();
  return { msisdn: prefix + number, proveAgain: () => prove(secret) };
}
