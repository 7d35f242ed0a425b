export { esimGroup } from './EsimGroup';
export { simRegistrationGroup } from './registration/SimRegistrationGroup';
export { useEsimEligibility } from './useEsimEligibility';
