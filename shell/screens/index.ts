export { DataLoadErrorView } from './DataLoadErrorView';
export type { GenericInfoViewParams } from './article/GenericInfoView';
export type { GenericWebViewParams } from './GenericWebView';
export { LoadFailed } from './LoadFailed';
export { CircledNumber, NumberedList } from './NumberedList';
export { sharedScreens, WebPageScreen } from './sharedScreens';
export { TodoView } from './TodoView';
export { TransactionStatusBase } from './TransactionStatusBase';
export { useOpenUrl, type OpenableLink } from './useOpenUrl';
