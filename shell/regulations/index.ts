export { useRegulationDocuments } from './useRegulationDocuments';
export { useRegulations } from './useRegulations';
