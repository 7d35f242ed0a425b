export { KeyboardSpace } from './KeyboardSpace';
