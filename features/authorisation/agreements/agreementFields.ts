import {
  BILLING_ACCOUNT_LENGTH,
  INSTALLMENT_MAX_LENGTH,
  INSTALLMENT_MIN_LENGTH,
  PESEL_LENGTH,
} from '@/core/format';
import { SSoInstallmentsVerifyMethod } from '@/core/store';

/** The texts of each field, in the namespace of its screen, and how long its value is. */
const pesel = {
  label: 'Pesel',
  missing: 'PeselErr',
  tooShort: 'PeselLengthValidation',
  min: PESEL_LENGTH,
  max: PESEL_LENGTH,
  isNumeric: true,
} as const;

const installment = {
  label: 'Installment',
  missing: 'InstallmentErr',
  tooShort: 'InstallmentLengthValidation',
  min: INSTALLMENT_MIN_LENGTH,
  max: INSTALLMENT_MAX_LENGTH,
  isNumeric: false,
} as const;

const billingAccount = {
  label: 'BillingAccount',
  missing: 'BillingAccountErr',
  tooShort: 'BillingAccountLengthValidation',
  min: BILLING_ACCOUNT_LENGTH,
  max: BILLING_ACCOUNT_LENGTH,
  isNumeric: true,
} as const;

export const agreementFields = (method: SSoInstallmentsVerifyMethod) =>
  ({
    personalId: pesel,
    number: method === SSoInstallmentsVerifyMethod.INSTALLMENT ? installment : billingAccount,
  }) as const;

export type AgreementField = ReturnType<typeof agreementFields>[keyof ReturnType<typeof agreementFields>];

/** The text that says what is wrong with a value; none when nothing is. */
export function problemOf({ missing, tooShort, min }: AgreementField, value: string) {
  const { length } = value.trim();
  if (length >= min) return undefined;
  return length === 0 ? missing : tooShort;
}
