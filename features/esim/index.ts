export { esimGroup } from './EsimGroup';
export { useEsimEligibility } from './useEsimEligibility';
