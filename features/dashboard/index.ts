export { mainGroup, MainCommonView } from './MainGroup';
export { msisdnDetailsGroup, type SelectContextViewParams } from './MsisdnDetailsGroup';
export { MsisdnDetailsTab } from './MsisdnDetailsTab';
