export * from './components/controls';
export * from './components/foundation';
export * from './icons';
export * from './theme';
