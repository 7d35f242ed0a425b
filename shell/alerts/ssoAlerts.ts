/*
 * Maps the codes of refusals to the translation keys of an alert's title and subtitle. The table
 * holds keys, not texts, and three small helpers build its entries, so that the naming scheme of
 * the translations is written down once. A code may have no entry, and whoever looks one up must
 * provide for that.
 */
import type { ApiErrorCode } from '@/core/api';

/** The texts of an alert, by their keys in the namespace "SSOAlert". */
interface AlertTexts {
  title: string;
  subtitle: string;
}

/** What an alert is about: a code that the operator refuses with, or what the app says without one. */
export type AlertCode =
  | ApiErrorCode
  | 'default_error'
  | 'client_error'
  | 'too_many_requests_login'
  | 'new_secret_unknown'
  | 'new_account_unknown';

/**
 * Partial, so that a flow can bring a table with just the codes that it words itself.
 */
export type SsoAlertTable = Partial<Record<AlertCode, AlertTexts>>;

/**
 * With one argument the same key serves twice: texts('Alert.InvalidCode') has it as title and as
 * subtitle.
 */
const texts = (title: string, subtitle = title): AlertTexts => ({ title, subtitle });
/**
 * own('AccessDenied', 'Description') gives 'Alert.AccessDenied.Title' and
 * 'Alert.AccessDenied.Description'. The ending must match the key letter by letter: 'SubTitle' and
 * 'Subtitle' are both in use below.
 */
const own = (name: string, subtitle = 'SubTitle') =>
  texts(`Alert.${name}.Title`, `Alert.${name}.${subtitle}`);
/**
 * One title for several reasons: invalidData('PrepaidOnly') pairs 'Alert.InvalidData' with
 * 'Alert.PrepaidOnly.SubTitle'.
 */
const invalidData = (name: string) => texts('Alert.InvalidData', `Alert.${name}.SubTitle`);

/**
 * Codes may share their texts, as default_error and technical_error do. A name with a dot, such as
 * 'PersonalId.PersonalIdAssignedToSsoAccount', adds a further level to the key. A new entry needs
 * its translations as well: a test goes through the whole table and fails for a key without a
 * text.
 */
export const ssoAlerts: SsoAlertTable = {
  default_error: own('TechnicalError'),
  technical_error: own('TechnicalError'),
  client_error: texts('Alert.TechnicalError.Title', 'Alert.ClientError.SubTitle'),

  new_secret_unknown: own('NewSecretUnknown'),
  new_account_unknown: texts('Alert.NewSecretUnknown.Title', 'Alert.NewAccountUnknown.SubTitle'),
  credentials_incorrect: own('IncorrectCredentials', 'Description'),
  invalid_client: own('InvalidClient'),
  access_denied: own('AccessDenied', 'Description'),
  account_locked: own('AccountLocked', 'Description'),
  client_locked: own('ClientLocked'),
  too_many_requests: own('TooManyRequests'),
  too_many_requests_login: own('TooManyRequestsLogin'),
  unsupported_account_type: own('UnsupportedAccount'),

  otp_invalid: texts('Alert.InvalidCode'),
  invalid_code: texts('Alert.InvalidCode'),
  otp_blocked: texts('Alert.BlockAccount'),
  too_many_attempts: texts('Alert.TooManyAttempts'),
  otp_expired: own('code_expired'),
  zk5_expired: texts('Alert.zk5_expired.Title'),
  zk5_restore_password_not_allowed: own('zk5_restore_password_not_allowed', 'Subtitle'),
  no_contact_type: own('no_contact_type'),

  unauthorized: invalidData('InvalidInputData'),
  customer_account_status_not_supported: invalidData('InvalidInputData'),
  personal_id_from_billing_account_assigned_to_other_sso_account: invalidData('InvalidNumber'),
  msisdn_not_match_sso_account: invalidData('InvalidAccount'),
  not_personal_account: invalidData('CompanyData'),
  not_prepaid_account_type: invalidData('PrepaidOnly'),

  wrong_personal_id: own('WrongPersonalId'),
  no_personal_id_assigned_to_postpaid_billing_account: own('InvalidPesel'),
  no_personal_id_assigned_to_bill_account_use_zk4_authorization: own(
    'PersonalId.NoPersonalIdAssignedToBillAccount',
  ),
  personal_id_assigned_to_sso_account: own('PersonalId.PersonalIdAssignedToSsoAccount'),
  no_billing_account: own('NoBillingAccount'),
  number_connected_with_another_account: own('TrustedDevice.NumberConnectedWithAnotherAccount'),
  customer_account_inactive: own('customer_account_inactive', 'Subtitle'),
  customer_account_unregistered: own('customer_account_unregistered', 'Subtitle'),
};
