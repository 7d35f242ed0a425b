import { mainGroup } from './MainGroup';
import { msisdnDetailsGroup } from './MsisdnDetailsGroup';

export { ContactFabUnauthorized } from './components/contact-fab/ContactFabUnauthorized';
export { mainGroup, MainCommonView } from './MainGroup';
export { msisdnDetailsGroup, type SelectContextViewParams } from './MsisdnDetailsGroup';
export { MsisdnDetailsTab } from './MsisdnDetailsTab';
export { topUpPageUrl } from './topUpPageUrl';

// Until the navigators take the two groups apart.
export { MainCommonView as MainView } from './MainGroup';
export const dashboardGroup = [...mainGroup, ...msisdnDetailsGroup];
