import type { ContextChoice } from '@/core/accounts';
import type { AccountType } from '@/core/api';
import { type RouteTarget, screen } from '@/shell/navigation';

import type { MsisdnDetailsTab } from './MsisdnDetailsTab';

interface PickerParams {
  /** Offers the numbers of accounts of this type only. */
  filter?: AccountType;
  /** Offers exactly these numbers, whatever the filter says. */
  msisdns?: string[];
  disableAnimation?: boolean;
  /** Offers no agreements. */
  onlyMsisdns?: boolean;
}

/** The choice goes to the screen that opens next, or back to the one that asks. */
export type SelectContextViewParams = PickerParams &
  (
    | { destinationScreen: RouteTarget }
    | {
        /** Called once a choice has closed the picker. */
        onClose: (choice: ContextChoice) => void;
      }
  );

declare module '@/shell/navigation/routes' {
  interface AppRoutes {
    ChangeAvatarView: undefined;
    ContractDetailsView: undefined;
    MsisdnDetailsView: { initialTab?: MsisdnDetailsTab } | undefined;
    SelectContextView: SelectContextViewParams;
  }
}

/** What hangs from a number or an instalment agreement. */
export const msisdnDetailsGroup = [
  screen('MsisdnDetailsView', () => import('./MsisdnDetailsView'), { titleKey: null }),
  screen('SelectContextView', () => import('./SelectContextView'), {
    titleKey: 'ViewTitles:MsisdnDetailsView',
  }),
  screen('ContractDetailsView', () => import('../contract/ContractDetailsView')),
  screen('ChangeAvatarView', () => import('./ChangeAvatarView')),
];
