import { sevraBoxSetupMachine } from '@/features/care/machines';
import { transactionMachine } from '@/features/payments/machines';
import {
  consentsMachine,
  discountsMachine,
  greenInvoiceMachine,
  manageNumbersMachine,
  personalDataMachine,
  sharingMachine,
} from '@/features/profile/machines';
import { loginNavigatorMachine } from '@/features/sign-in/machines';
import { createFlowService, type FlowServices } from '@/shell/machines';

import { onboardingOnThisDevice } from './signed-in/onboardingOnThisDevice';

/** Starts every flow of the app, each in its first state. */
export const startFlowServices = (): FlowServices => ({
  transactionService: createFlowService(transactionMachine),
  loginService: createFlowService(loginNavigatorMachine),
  setupService: createFlowService(onboardingOnThisDevice),
  personalDataService: createFlowService(personalDataMachine),
  consentsService: createFlowService(consentsMachine),
  discountsService: createFlowService(discountsMachine),
  greenInvoiceService: createFlowService(greenInvoiceMachine),
  sharingDataService: createFlowService(sharingMachine),
  manageNumbersDataService: createFlowService(manageNumbersMachine),
  sevraboxSetupDataService: createFlowService(sevraBoxSetupMachine),
});
