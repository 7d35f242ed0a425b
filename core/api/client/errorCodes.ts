/** What the operator refuses with, as far as the app has an answer of its own. */
type KnownErrorCode =
  // signing in
  | 'access_denied'
  | 'account_inactive'
  | 'account_locked'
  | 'account_without_prepaid_subscriptions'
  | 'client_locked'
  | 'credentials_incorrect'
  | 'invalid_client'
  | 'password_change_required'
  | 'password_locked'
  | 'password_set_required'
  | 'too_many_requests'
  | 'unauthorized'
  | 'unsupported_account_type'
  | 'zk5_blocked'
  | 'zk5_expired'
  | 'zk5_restore_password_not_allowed'
  // one-time codes
  | 'invalid_code'
  | 'no_contact_type'
  | 'otp_blocked'
  | 'otp_expired'
  | 'otp_invalid'
  | 'otp_verification_needed'
  | 'too_many_attempts'
  // whose a number is
  | 'customer_account_inactive'
  | 'customer_account_status_not_supported'
  | 'customer_account_unregistered'
  | 'msisdn_not_match_sso_account'
  | 'no_billing_account'
  | 'no_personal_id_assigned_to_bill_account_use_zk4_authorization'
  | 'no_personal_id_assigned_to_postpaid_billing_account'
  | 'not_personal_account'
  | 'not_prepaid_account_type'
  | 'number_connected_with_another_account'
  | 'personal_id_assigned_to_sso_account'
  | 'personal_id_from_billing_account_assigned_to_other_sso_account'
  | 'wrong_personal_id'
  // shared numbers
  | 'account_not_authorized'
  | 'account_not_supported'
  | 'subscription_already_shared'
  | 'too_many_connected_numbers'
  // pay TV
  | 'account_in_migration_process'
  | 'invalid_account_status'
  | 'invalid_consent_status'
  | 'missing_auth'
  | 'personal_id_does_not_match'
  // the exchange for an eSIM
  | 'customer_account_expired'
  | 'customer_account_restricted'
  | 'customer_account_type_not_supported'
  | 'customer_account_zero_credit'
  | 'customer_personal_id_missing'
  | 'customer_personal_id_restricted'
  | 'invalid_business_client_password_type'
  | 'invalid_password_type'
  | 'invalid_personal_client_password_type'
  | 'sim_card_validation_failed'
  | 'subscriber_blocked'
  | 'subscriber_inactive'
  // orders and the rest
  | 'insufficient_funds'
  | 'lifecycle_status_restricted'
  | 'service_not_ready'
  | 'technical_error'
  | 'unstated_consent'
  | 'usage_history_inactive'
  // found by the app itself and told in the same form
  | 'no_internet_connection'
  | 'sim_exchange_problem';

/** Stands for any code that is not listed above, so that each reader needs a default. No code is ever spelt like this. */
type UnseenErrorCode = '(any other)';

export type ApiErrorCode = KnownErrorCode | UnseenErrorCode;
