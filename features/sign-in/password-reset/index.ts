export { forgotPasswordGroup } from './ForgotPasswordGroup';
