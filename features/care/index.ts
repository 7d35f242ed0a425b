export { useAppUpdate } from './api/appUpdate';
export { sevraBoxSetupMachine } from './machines/sevraBoxSetupMachine';
