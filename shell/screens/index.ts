export { DataLoadErrorView } from './DataLoadErrorView';
export { LoadFailed } from './LoadFailed';
