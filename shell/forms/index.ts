export { CommonRegexps } from './CommonRegexps';
export { useConsents, type ConsentChecks, type FormConsent } from './useConsents';
export { useInputConfirmation, type InputConfirmationState } from './useInputConfirmation';
export { useValidator, type FormErrors, type ValidatorCheck } from './useValidator';
