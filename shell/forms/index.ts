export { AmountField } from './AmountField';
export { CodeField } from './CodeField';
export { CommonRegexps } from './CommonRegexps';
export { ConsentsSection } from './ConsentsSection';
export { ContactsList } from './ContactsList';
export { EmailConfirmationSection } from './EmailConfirmationSection';
export { InvalidNote } from './InvalidNote';
export { OutcomeIcon } from './OutcomeIcon';
export { PhoneField } from './PhoneField';
export { RegulationsSections } from './RegulationsSections';
export { ResendButton } from './ResendButton';
export { ResultScreen } from './ResultScreen';
export { useConsents, type ConsentChecks, type FormConsent } from './useConsents';
export { useInputConfirmation, type InputConfirmationState } from './useInputConfirmation';

export { useSubmission } from './useSubmission';
export { useValidator, type FormErrors, type ValidatorCheck } from './useValidator';
