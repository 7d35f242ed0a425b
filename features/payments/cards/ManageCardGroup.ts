import { lateScreen, loadedScreen, screen } from '@/shell/navigation';
import { SkeletonServiceActivationEmail, SkeletonTileWithIcon } from '@/ui-kit';

import { OperatorPage, type OperatorPageParams } from '../OperatorPage';
import type { CardOperationType } from './usePaymentReferencePendingOperation';

declare module '@/shell/navigation/routes' {
  interface AppRoutes {
    ManageCardView: undefined;
    PreRemoveCardView: { msisdn: string };
    AddCardView: { msisdn: string };
    CardOperationResultView: { msisdn: string; type: CardOperationType };
    PendingCardOperationResultView: {
      msisdn: string;
      /** Goes on with the order that the card was taken for. */
      onSuccess?: () => void;
      /** Tells that it does not, when the customer does not wait for the card. */
      onLeave?: () => void;
    };
    GenericWebViewAccountStack: OperatorPageParams;
  }
}

/** The payment card of a number, as a part of another screen. */
export const MsisdnCardTile = lateScreen(
  () => import('./MsisdnCardTile').then((m) => m.MsisdnCardTile),
  SkeletonTileWithIcon,
);

/** What the payment operator asks about a new card, as parts of the form of an order. */
export const CardOperatorEmail = lateScreen(
  () => import('./CardOperatorSections').then((m) => m.CardOperatorEmail),
  SkeletonServiceActivationEmail,
);
export const CardOperatorConsents = lateScreen(
  () => import('./CardOperatorSections').then((m) => m.CardOperatorConsents),
  SkeletonTileWithIcon,
);

const options = { titleKey: 'ViewTitles:PreRemoveCardView' } as const;

/** The payment cards of prepaid numbers. */
export const manageCardGroup = [
  screen('ManageCardView', () => import('./ManageCardView')),
  screen('PreRemoveCardView', () => import('./PreRemoveCardView'), {
    ...options,
    results: ['CardOperationResultView'],
  }),
  screen('AddCardView', () => import('./AddCardView'), {
    ...options,
    results: ['PendingCardOperationResultView'],
  }),
  screen('CardOperationResultView', () => import('./CardOperationResultView'), {
    ...options,
    headerBackVisible: false,
  }),
  screen('PendingCardOperationResultView', () => import('./PendingCardOperationResultView'), {
    ...options,
    results: ['CardOperationResultView'],
  }),
  loadedScreen('GenericWebViewAccountStack', OperatorPage, { headerShown: false }),
];
