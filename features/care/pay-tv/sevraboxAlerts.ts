/*
 * Maps the provider's refusal codes to the translation keys of the alert that explains them.
 */
import type { SsoAlertTable } from '@/shell/alerts';

/**
 * Builds both keys from one name: texts('AccountLocked') gives SevraboxAlert.AccountLocked.Title
 * and SevraboxAlert.AccountLocked.Subtitle, so both must exist among the translations.
 */
const texts = (name: string) => ({
  title: `SevraboxAlert.${name}.Title`,
  subtitle: `SevraboxAlert.${name}.Subtitle`,
});

/** Why the pay-TV provider does not link an account. */
export const sevraboxAlerts: SsoAlertTable = {
  invalid_consent_status: { title: 'SevraboxAlert.InvalidConsentStatus', subtitle: '' },
  invalid_client: texts('InvalidClient'),
  account_locked: texts('AccountLocked'),
  account_in_migration_process: texts('AccountInMigrationProcess'),
  account_inactive: texts('AccountInactive'),
  personal_id_does_not_match: texts('PersonalIdDoesNotMatch'),
  missing_auth: texts('MissingDornaAuth'),
  invalid_account_status: texts('InvalidAccountStatus'),
};
