/*
 * Draws the postpaid and the prepaid tab in one list. `usePaymentsTab` tells which tab is open and
 * how its accounts stand, and `usePaymentPostpaidBottomTab` holds the documents, the choice among
 * them and their sum. Accounts become rows only when postpaid bills are shown; all other states
 * are drawn by `content` inside the list's header, above an empty list. The summary under the list
 * hands the chosen payment details to `usePaymentOpening`.
 */
import { useRoute, type RouteProp } from '@react-navigation/native';
import { FlatList } from 'react-native';

import type { ClientAccount } from '@/core/api';
import { useTranslation } from '@/core/i18n';
import { AccessibilityTabHeader } from '@/shell/accessibility';
import { useAppNavigation, type Routes } from '@/shell/navigation';
import {
  LoadProblem,
  ScrollContainer,
  scrollContainerStyles,
  SegmentedControl,
  SkeletonButton,
  SkeletonTile,
  Typography,
} from '@/ui-kit';

import { PaymentMethodOperationType } from '../../../PaymentDetail';
import { usePaymentOpening } from '../../../transaction/usePaymentOpening';
import { EmptyPostpaid, EmptyPrepaid } from './EmptyPayments';
import { PaymentsPrepaidTab } from './PaymentsPrepaidTab';
import { PostpaidAccount } from './PostpaidAccount';
import { PostpaidSummaryPayment } from './PostpaidSummaryPayment';
import { usePaymentPostpaidBottomTab } from './usePaymentPostpaidBottomTab';
import { usePaymentsTab } from './usePaymentsTab';

const keyOf = ({ billAccountCode }: ClientAccount) => billAccountCode;
/**
 * One lasting empty array, so that the list gets the same `data` on each render while there are no
 * rows to show.
 */
const noAccounts: ClientAccount[] = [];

const Waiting = () => (
  <>
    <SkeletonTile marginBottom={32} />
    <SkeletonTile marginBottom={32} />
    <SkeletonButton />
  </>
);

/** What is to be paid on all postpaid accounts, and the top-up of prepaid numbers. */
export function PaymentsMainView() {
  const { t } = useTranslation('PaymentsMainView');
  const navigation = useAppNavigation();
  const { params } = useRoute<RouteProp<Routes, 'PaymentsMainView'>>();
  const openPayment = usePaymentOpening();
  const view = usePaymentsTab(params);
  // Only a missing parameter turns into `true`; an explicit `false` is passed on as it is.
  const postpaid = usePaymentPostpaidBottomTab(params?.selectAllPostpaidBills ?? true);

  // Anything but a stack counts as an area of the menu, and then the insets of the container
  // change.
  const isArea = navigation.getState().type !== 'stack';
  const isPostpaid = view.tab === 'postpaid';
  // Loading documents holds up the postpaid tab alone. The prepaid tab does not use them, so it
  // need not wait.
  const isWaiting = view.isLoading || (isPostpaid && postpaid.documentsLoading);
  // Decides three things together: the rows of the list, the branch taken in `content`, and
  // whether the summary may appear.
  const showsBills = isPostpaid && !isWaiting && view.hasAuthorizedPostpaid;
  const tabs = [
    { index: 'postpaid', translation: t('Tab.Postpaid') },
    { index: 'prepaid', translation: t('Tab.Prepaid') },
  ] as const;

  // The order matters, as the first match wins. Waiting comes before failure, so a reload shows
  // skeletons, and both come before the empty states, which would otherwise claim that there is
  // nothing while the accounts are still unknown.
  const content = () => {
    if (isWaiting) return <Waiting />;
    if (view.hasFailed) return <LoadProblem onRetry={view.reload} />;
    // The bills themselves are the rows of the list, so only a failure is drawn here. Otherwise
    // the result is `false`, which React draws as nothing.
    if (showsBills) return postpaid.documentsFailed && <LoadProblem onRetry={postpaid.refetchDocuments} />;
    // Reached when no postpaid account is authorized; `hasPostpaid` lets the empty state know
    // whether there is one at all.
    if (isPostpaid) return <EmptyPostpaid hasPostpaid={view.hasPostpaid} />;
    return view.prepaidAccounts.length > 0 ? (
      <PaymentsPrepaidTab accounts={view.prepaidAccounts} />
    ) : (
      <EmptyPrepaid />
    );
  };

  return (
    // As an area of the menu the screen has no header above it, but the menu below.
    <ScrollContainer noScroll noBottomInset={isArea} safeAreView={isArea}>
      <FlatList
        data={showsBills ? postpaid.authorizedAccounts : noAccounts}
        keyExtractor={keyOf}
        renderItem={({ item }) => <PostpaidAccount account={item} tab={postpaid} />}
        ListHeaderComponent={
          <>
            <Typography variant="headline2" accessibilityRole="header" marginBottom={8}>
              {t('Title')}
            </Typography>
            <Typography variant="bodyMedium1">{t('Description')}</Typography>
            <SegmentedControl
              marginTop={24}
              marginBottom={24}
              items={tabs}
              activeIndex={view.tab}
              onSetIndex={view.setTab}
            />
            <AccessibilityTabHeader>{t(isPostpaid ? 'Tab.Postpaid' : 'Tab.Prepaid')}</AccessibilityTabHeader>
            {content()}
          </>
        }
        contentContainerStyle={scrollContainerStyles.scrollView}
        initialNumToRender={4}
        windowSize={5}
      />
      {showsBills && postpaid.financialDocumentAccounts.length > 0 && (
        <PostpaidSummaryPayment
          selectAllChecked={postpaid.selectAllChecked}
          selectAllCheckboxes={postpaid.selectAllCheckboxes}
          totalAmount={postpaid.totalAmount}
          onSummaryPress={() => openPayment(postpaid.paymentDetails, PaymentMethodOperationType.MULTIPLE)}
        />
      )}
    </ScrollContainer>
  );
}
