export { sevraBoxSetupMachine } from './sevraBoxSetupMachine';
