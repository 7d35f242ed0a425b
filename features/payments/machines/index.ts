export { transactionMachine } from './transactionMachine';
