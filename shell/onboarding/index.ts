export { useOnboardingSteps } from './useOnboardingSteps';
