export { esimScreens } from './esimScreens';
export { useEsimEligibility } from './useEsimEligibility';
