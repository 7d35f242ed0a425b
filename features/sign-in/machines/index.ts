export { loginNavigatorMachine } from './loginMachine';
