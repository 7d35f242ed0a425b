import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useState } from 'react';

import { apiAddress, makeStale, touchedBy } from '@/core/api';
import { t } from '@/core/i18n';
import { HeadlineLevel } from '@/shell/accessibility';
import { createFlowService } from '@/shell/machines';
import {
  headerNavigationOptions,
  holdScreen,
  useAppNavigation,
  type Routes,
  type ScreenProps,
} from '@/shell/navigation';
import { useReTheme } from '@/ui-kit';
import { guardPage } from '@/platform/backButton';

import { OperatorPage } from '../OperatorPage';
import { transactionMachine, type Transaction } from './transactionMachine';
import { usePaymentTransactionStatusQuery } from './api';
import { transactionFlow, useTransactionActor } from './useTransactionActor';
import { hasEnded } from './useTransactionStatus';
import { TransactionStatusView, type TransactionOutcome } from './TransactionStatusView';

const TransactionFlow = createNativeStackNavigator<Routes>();

/** This screen, the choice of a method, and the screen that opened it. */
const SCREENS_OF_A_PAYMENT = 3;

const outcomes: TransactionOutcome[] = ['Pending', 'Success', 'Failure', 'Timeout'];

function begin(transaction: Transaction) {
  const service = createFlowService(transactionMachine);
  service.send({ type: 'Initialize', ...transaction });
  return service;
}

/** A payment that has been started. */
export function TransactionGroup({ route: { params } }: ScreenProps<'TransactionGroup'>) {
  const [payment] = useState(() => begin(params));
  return (
    <transactionFlow.Context value={payment}>
      <PaymentScreens />
    </transactionFlow.Context>
  );
}

/** The payment operator's page, and once it is done, what became of the payment. */
function PaymentScreens() {
  const navigation = useAppNavigation();
  const theme = useReTheme();
  const cache = useQueryClient();
  const [{ context, ended, matches }, send] = useTransactionActor();
  const outcome = outcomes.find((one) => matches(`TransactionStatusView.${one}`));
  const { refetch } = usePaymentTransactionStatusQuery(context.transactionId, { enabled: false });

  const findOutcome = async () => {
    const { data } = await refetch();
    if (data && !hasEnded(data)) return undefined;
    return () => {
      send('TransactionCompleted');
      // Without an answer the payment may have been made: the status goes on asking.
      if (data) send(data.status === 'success' ? 'TransactionSuccess' : 'TransactionFailed');
    };
  };

  useEffect(() => {
    if (ended) navigation.pop(SCREENS_OF_A_PAYMENT);
  }, [ended, navigation]);

  // Until its outcome is told no link leads away. Whoever does not wait for it may have paid all the same.
  const isOpen = outcome === undefined || outcome === 'Pending';
  useEffect(() => {
    if (!isOpen) return;
    const release = holdScreen(guardPage);
    return () => {
      makeStale(cache, touchedBy.money);
      release();
    };
  }, [isOpen, cache]);

  if (ended) return null;
  return (
    <TransactionFlow.Navigator screenOptions={headerNavigationOptions(theme)}>
      {outcome ? (
        <TransactionFlow.Screen
          name="TransactionStatusView"
          // Each outcome opens as a screen of its own, so that a screen reader tells it.
          navigationKey={outcome}
          options={{ title: t('ViewTitles:PaymentsMainView'), animation: 'none' }}
        >
          {() => (
            <HeadlineLevel value={2}>
              <TransactionStatusView outcome={outcome} />
            </HeadlineLevel>
          )}
        </TransactionFlow.Screen>
      ) : (
        <TransactionFlow.Screen
          name="TransactionGenericWebView"
          component={OperatorPage}
          options={{ headerShown: false }}
          initialParams={{
            url: context.transactionUrl,
            callbackUrl: apiAddress('/api/web/v1/payment/transaction'),
            onCallback: () => send('TransactionCompleted'),
            findOutcome,
          }}
        />
      )}
    </TransactionFlow.Navigator>
  );
}
