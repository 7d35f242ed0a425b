import type { AccountType } from '@/core/api';
import { lateScreen, screen, type RouteTarget } from '@/shell/navigation';

import type { MsisdnDetailsTab } from './MsisdnDetailsTab';

export interface SelectContextViewParams {
  /** Offers the numbers of accounts of this type only. */
  filter?: AccountType;
  /** Offers exactly these numbers, whatever the filter says. */
  msisdns?: string[];
  /** Where to go after the choice. Without it the picker closes. */
  destinationScreen?: RouteTarget;
  disableAnimation?: boolean;
  /** Offers no agreements. */
  onlyMsisdns?: boolean;
  /** Called once a choice has closed the picker. */
  onClose?: () => void;
}

declare module '@/shell/navigation/routes' {
  interface AppRoutes {
    ChangeAvatarView: undefined;
    ContractDetailsView: undefined;
    MsisdnDetailsView: { initialTab?: MsisdnDetailsTab } | undefined;
    SelectContextView: SelectContextViewParams | undefined;
  }
}

/** What hangs from a number or an instalment agreement. */
export const msisdnDetailsGroup = [
  screen(
    'MsisdnDetailsView',
    lateScreen(() =>
      import('./screens/MsisdnDetailsView/MsisdnDetailsView').then((m) => m.MsisdnDetailsView),
    ),
  ),
  screen(
    'SelectContextView',
    lateScreen(() => import('./screens/SelectContextView').then((m) => m.SelectContextView)),
    { titleKey: 'ViewTitles:MsisdnDetailsView' },
  ),
  screen(
    'ContractDetailsView',
    lateScreen(() =>
      import('./screens/ContractDetailsView/ContractDetailsView').then((m) => m.ContractDetailsView),
    ),
    { titleKey: 'ViewTitles:ContractDetailsView' },
  ),
  screen(
    'ChangeAvatarView',
    lateScreen(() => import('./screens/ChangeAvatarView').then((m) => m.ChangeAvatarView)),
    { titleKey: 'ViewTitles:ChangeAvatarView' },
  ),
];
