export { FlowStack } from './FlowStack';
export { headerNavigationOptions } from './headerNavigationOptions';
export { lateScreen } from './lateScreen';
export { registerScreens } from './registerScreens';
export * from './routes';
export { screen } from './screen';
export { useBackPress } from './useBackPress';
