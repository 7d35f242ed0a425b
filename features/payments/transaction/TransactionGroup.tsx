import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect } from 'react';

import { apiAddress } from '@/core/api';
import { t } from '@/core/i18n';
import { headerNavigationOptions, useAppNavigation, type Routes } from '@/shell/navigation';
import { WebPageScreen } from '@/shell/screens';
import { useReTheme } from '@/ui-kit';

import { TransactionStatusView, type TransactionOutcome } from './TransactionStatusView';
import { useTransactionActor } from './useTransactionActor';

const TransactionFlow = createNativeStackNavigator<Routes>();

/** This screen, the choice of a method, and the screen that opened it. */
const SCREENS_OF_A_PAYMENT = 3;

const outcomes: TransactionOutcome[] = ['Pending', 'Success', 'Failure', 'Timeout'];

/** The payment operator's page, and once it is done, what became of the payment. */
export function TransactionGroup() {
  const navigation = useAppNavigation();
  const theme = useReTheme();
  const [{ context, ended, matches }, send, { restart }] = useTransactionActor();
  const outcome = outcomes.find((one) => matches(`TransactionStatusView.${one}`));

  useEffect(() => {
    if (!ended) return;
    navigation.pop(SCREENS_OF_A_PAYMENT);
    // Only when this screen is gone: it would show the next payment's page, which has no address yet.
    return restart;
  }, [ended, navigation, restart]);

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
          {() => <TransactionStatusView outcome={outcome} />}
        </TransactionFlow.Screen>
      ) : (
        <TransactionFlow.Screen
          name="TransactionGenericWebView"
          component={WebPageScreen}
          options={{ headerShown: false }}
          initialParams={{
            url: context.transactionUrl,
            callbackUrl: apiAddress('/api/web/v1/payment/transaction'),
            onCallback: () => send('TransactionCompleted'),
          }}
        />
      )}
    </TransactionFlow.Navigator>
  );
}
