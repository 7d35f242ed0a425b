const common = /has[lł]o|password|qwert|zorvo|tarvik|1234/i;

/** What the app's own checklist asks for, and none of the words that everybody tries first. */
export const strengthOf = (password: string) =>
  password.length >= 8 &&
  /[A-Z]/.test(password) &&
  /[a-z]/.test(password) &&
  /\d/.test(password) &&
  !common.test(password)
    ? 'strong'
    : 'weak';
