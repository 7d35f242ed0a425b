export { FlowStack } from './FlowStack';
export { headerNavigationOptions } from './headerNavigationOptions';
export { holdScreen, releaseAll, useIsBackHeld, whenFree } from './heldScreen';
export { lateScreen } from './lateScreen';
export { registerScreens } from './registerScreens';
export * from './routes';
export { screen } from './screen';
export { ScreenErrorBoundary } from './ScreenErrorBoundary';
export { useBackPress, useWayBack } from './useBackPress';
