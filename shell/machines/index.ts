export * from './flow';
export * from './flowMachines';
export * from './flowService';
export { onboardingMachine } from './onboarding/onboardingMachine';
export * from './onboarding/onboardingSetup';
