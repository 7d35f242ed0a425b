import { helpGroup } from './help/HelpGroup';
import { customerServiceInboxGroup } from './inbox/CustomerServiceInboxGroup';
import { laterNotificationGroup } from './notifications/NotificationGroup';
import { payTvGroup } from './pay-tv/PayTvGroup';
import { salesPointsGroup } from './sales-points/SalesPointsGroup';

/** All signed-in screens of customer care. */
export const careGroup = [
  ...customerServiceInboxGroup,
  ...laterNotificationGroup,
  ...helpGroup,
  ...salesPointsGroup,
  ...payTvGroup,
];
