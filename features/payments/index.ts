export { transactionMachine } from './machines/transactionMachine';
