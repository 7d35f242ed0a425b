/*
 * Waits for the end of a card operation and shows it as pending or failed. A success leaves the
 * screen, through the caller's onSuccess or to the result screen. Closing depends on whether an
 * order is waiting for the card, which the presence of onSuccess tells.
 */
import { useCallback, useState } from 'react';

import { useTranslation } from '@/core/i18n';
import { selectPaymentReferencePendingOperation, useAppSelector } from '@/core/store';
import { useAppNavigation, useWayBack, type ScreenProps } from '@/shell/navigation';
import { TransactionStatusBase } from '@/shell/screens';
import { ScrollContainer } from '@/ui-kit';

import { useCardOperationEnd } from './usePaymentReferencePendingOperation';

const errorStates = ['failure'];

/** This one and the form of the order. */
const SCREENS_OF_AN_ORDER = 2;

/** Waits until the payment operator has taken the card. */
export function PendingCardOperationResultView({ route }: ScreenProps<'PendingCardOperationResultView'>) {
  const { msisdn, onSuccess, onLeave } = route.params;
  const { t } = useTranslation('PendingCardOperationResultView');
  const navigation = useAppNavigation();
  const [hasFailed, setFailed] = useState(false);
  // Keeps the operation found on the first render; later changes in the store do not replace it.
  const [operation] = useState(useAppSelector(selectPaymentReferencePendingOperation(msisdn)));
  useCardOperationEnd(operation, ({ type, isSuccess }) => {
    // Replacing this screen keeps a step back from returning to the wait.
    if (!isSuccess) setFailed(true);
    else if (onSuccess) onSuccess();
    else navigation.replace('CardOperationResultView', { msisdn, type });
  });
  // onLeave is called only while the wait is still on. After a failure, or without onLeave, this
  // screen and the order's form are both popped.
  const close = useCallback(() => {
    if (!onSuccess) navigation.popTo('ManageCardView');
    else if (hasFailed || !onLeave) navigation.pop(SCREENS_OF_AN_ORDER);
    else onLeave();
  }, [navigation, onSuccess, onLeave, hasFailed]);
  useWayBack(close);
  // Picks the translation keys; in lower case, 'failure' matches errorStates.
  const state = hasFailed ? 'Failure' : 'Pending';
  return (
    <ScrollContainer>
      <TransactionStatusBase
        current={state.toLowerCase()}
        errorStates={errorStates}
        translations={{
          title: t(`${state}.self_added.Title`),
          description: t(`${state}.self_added.Description`),
        }}
        onClose={close}
      />
    </ScrollContainer>
  );
}
