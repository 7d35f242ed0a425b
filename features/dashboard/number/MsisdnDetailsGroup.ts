import type { AccountType } from '@/core/api';
import { type RouteTarget, screen } from '@/shell/navigation';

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
  screen('MsisdnDetailsView', () => import('./MsisdnDetailsView')),
  screen('SelectContextView', () => import('./SelectContextView'), {
    titleKey: 'ViewTitles:MsisdnDetailsView',
  }),
  screen('ContractDetailsView', () => import('../contract/ContractDetailsView'), {
    titleKey: 'ViewTitles:ContractDetailsView',
  }),
  screen('ChangeAvatarView', () => import('./ChangeAvatarView'), {
    titleKey: 'ViewTitles:ChangeAvatarView',
  }),
];
