const atom = String.raw`[^<>()[\]\\.,;:\s@"]+`;
const localPart = String.raw`(?:${atom}(?:\.${atom})*|".+")`;
const numericDomain = String.raw`\[\d{1,3}(?:\.\d{1,3}){3}\]`;
const domain = String.raw`(?:[A-Za-z\d-]+\.)+[A-Za-z]{2,}`;

/** Patterns that the forms of several features share. */
export const CommonRegexps = {
  EMAIL_REGEXP: new RegExp(`^${localPart}@(?:${numericDomain}|${domain})$`),
  POST_CODE_REGEXP: /^\d{2}-\d{3}$/,
  /** A postal code that is still being typed. */
  POST_CODE_PARTIAL_REGEXP: /^\d{2}-\d{0,3}$/,
};
