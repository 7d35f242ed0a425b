export * from './amounts';
export * from './dates';
export * from './ePassword';
export * from './inputLimits';
export { inGoodLines } from './lines';
export * from './msisdn';
export * from './texts';
export * from './validators';
