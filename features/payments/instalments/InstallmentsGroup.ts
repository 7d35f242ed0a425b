import { lateScreen, screen } from '@/shell/navigation';
import { SkeletonTileWithIcon } from '@/ui-kit';

import type { InstallmentPlanItem } from './useInstallments';

declare module '@/shell/navigation/routes' {
  interface AppRoutes {
    InstallmentsView: { bannerId?: string } | undefined;
    InstallmentDetailsView: { installmentProduct: InstallmentPlanItem };
    InstallmentsRenameView: { agreementId: string };
  }
}

/** The instalments of an agreement, as a part of another screen. */
export const Installments = lateScreen(() => import('./Installments').then((m) => m.Installments));

/** One product and how far it is paid off, as a part of another screen. */
export const InstallmentsTile = lateScreen(
  () => import('./InstallmentsTile').then((m) => m.InstallmentsTile),
  SkeletonTileWithIcon,
);

/** What was bought in instalments. */
export const installmentsGroup = [
  screen('InstallmentsView', () => import('./InstallmentsView')),
  screen('InstallmentDetailsView', () => import('./InstallmentDetailsView')),
  screen('InstallmentsRenameView', () => import('./InstallmentsRenameView')),
];
