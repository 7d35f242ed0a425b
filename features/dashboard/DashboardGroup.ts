import { mainGroup } from './home/MainGroup';
import { msisdnDetailsGroup } from './number/MsisdnDetailsGroup';

/** All signed-in screens of the dashboard and of what it leads to. */
export const dashboardGroup = [...mainGroup, ...msisdnDetailsGroup];
