export { LoginNavigator } from './LoginNavigator';
export { loginNavigatorMachine } from './machines/loginMachine';
