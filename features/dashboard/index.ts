import { mainGroup } from './MainGroup';
import { msisdnDetailsGroup } from './MsisdnDetailsGroup';

export { mainGroup, MainCommonView } from './MainGroup';
export { msisdnDetailsGroup, type SelectContextViewParams } from './MsisdnDetailsGroup';
export { MsisdnDetailsTab } from './MsisdnDetailsTab';

// Until the navigators take the two groups apart.
export { MainCommonView as MainView } from './MainGroup';
export const dashboardGroup = [...mainGroup, ...msisdnDetailsGroup];
