import { t as text, type TextFunction } from '@/core/i18n';

export const atLeast8Characters = (password: string) => password.length >= 8;
/** Letters with diacritics count as neither. */
export const upperAndLowerCase = (password: string) => /[A-Z]/.test(password) && /[a-z]/.test(password);
export const atLeast1Number = (password: string) => /[0-9]/.test(password);

/** What every new password must have, by the names of the rules' texts. */
export const passwordRules = [
  ['Characters', atLeast8Characters],
  ['Uppercase', upperAndLowerCase],
  ['Number', atLeast1Number],
] as const;

/** Names what a password lacks in one sentence; nothing when it meets every rule. */
export function readUnmetRules(
  password: string,
  t: TextFunction<'ForgotPasswordView' | 'RegisterAccountView'>,
) {
  const unmet = passwordRules.flatMap(([name, isMet]) => (isMet(password) ? [] : [t(`Validation.${name}`)]));
  const last = unmet.pop();
  if (!last) return undefined;
  return [t('Validation'), unmet.join(', '), unmet.length > 0 && t('And'), last, '.']
    .filter(Boolean)
    .join('');
}

/** Every rule with whether it is met, for the ear. */
export const readRulesAloud = (password: string, t: TextFunction<'RegisterAccountView'>) =>
  [
    t('Validation').trim(),
    ...passwordRules.map(
      ([name, isMet]) =>
        `${text(isMet(password) ? 'accessible:Fulfilled' : 'accessible:Unfulfilled')} ${t(`Validation.${name}`)}`,
    ),
  ].join(', ') + '.';
