export { CommonRegexps } from './CommonRegexps';
export { openEmailInbox } from './openEmailInbox';
export { ResendButton } from './ResendButton';
export { ResultScreen } from './ResultScreen';
export { useConsents, type ConsentChecks, type FormConsent } from './useConsents';
export { useInputConfirmation, type InputConfirmationState } from './useInputConfirmation';
export { useSmsCode } from './useSmsCode';
export { useSubmission } from './useSubmission';
export { useValidator, type FormErrors, type ValidatorCheck } from './useValidator';
