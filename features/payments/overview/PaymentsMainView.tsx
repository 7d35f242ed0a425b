/*
 * Draws the payments screen: one list whose rows are either postpaid accounts with their bills or
 * prepaid numbers, depending on the open tab. usePaymentsTab supplies the tab, the accounts and
 * the chosen number; usePaymentPostpaidBottomTab supplies the bills and their checkboxes. From
 * these a few flags are derived, which decide the rows, the words above them and the bar below.
 * Payment starts from that bar, with the details gathered from the checkboxes.
 */
import { useRoute, type RouteProp } from '@react-navigation/native';

import type { ClientAccount } from '@/core/api';
import { useTranslation } from '@/core/i18n';
import { AccessibilityTabHeader } from '@/shell/accessibility';
import { useAppNavigation, type Routes } from '@/shell/navigation';
import {
  LoadProblem,
  RadioGroup,
  ScrollContainer,
  SegmentedControl,
  SkeletonButton,
  SkeletonTile,
  Typography,
} from '@/ui-kit';
import { LongList } from '@/ui-kit/longList';

import { PaymentMethodOperationType } from '../PaymentDetail';
import { usePaymentOpening } from '../transaction/usePaymentOpening';
import { EmptyPostpaid, EmptyPrepaid } from './EmptyPayments';
import { PostpaidAccount } from './PostpaidAccount';
import { PostpaidSummaryPayment } from './PostpaidSummaryPayment';
import { PrepaidHeading, PrepaidTopUp } from './PrepaidTopUp';
import { TopUpNumber, type PrepaidNumber } from './TopUpNumber';
import { usePaymentPostpaidBottomTab } from './usePaymentPostpaidBottomTab';
import { usePaymentsTab } from './usePaymentsTab';

type PaymentsRow = ClientAccount | PrepaidNumber;

/**
 * The presence of msisdn tells the two kinds of row apart, here and in renderItem. An account row
 * that gained a field of that name would be drawn as a prepaid number.
 */
const keyOf = (row: PaymentsRow) => ('msisdn' in row ? row.msisdn : row.billAccountCode);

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
  // Only a missing parameter means true; an explicit false is kept and limits the first choice to
  // bills that are due.
  const postpaid = usePaymentPostpaidBottomTab(params?.selectAllPostpaidBills ?? true);

  // Inside a stack the screen was pushed on top of another one; under any other navigator it is an
  // area of the menu. This decides the insets and the heading level.
  const isArea = navigation.getState().type !== 'stack';
  const isPostpaid = view.tab === 'postpaid';
  // Only the postpaid tab waits for the documents; prepaid numbers can be shown while the bills
  // are still on their way.
  const isWaiting = view.isLoading || (isPostpaid && postpaid.documentsLoading);
  // showsBills and showsNumbers exclude each other, as they need opposite tabs. Both are false
  // while waiting, which empties the rows and hides both bars.
  const showsBills = isPostpaid && !isWaiting && view.hasAuthorizedPostpaid;
  const showsNumbers = !isPostpaid && !isWaiting && view.hasPrepaid;
  const rows: PaymentsRow[] = showsBills
    ? postpaid.authorizedAccounts
    : showsNumbers
      ? view.prepaidNumbers
      : [];
  // The const assertion keeps each index a literal type instead of widening it to string, so the
  // tab control can work with exactly these two values.
  const tabs = [
    { index: 'postpaid', translation: t('Tab.Postpaid') },
    { index: 'prepaid', translation: t('Tab.Prepaid') },
  ] as const;

  // The order matters: a failure to load the accounts must be caught before the empty states, or
  // the customer could be told that there are no numbers.
  const content = () => {
    if (isWaiting) return <Waiting />;
    if (view.hasFailed) return <LoadProblem onRetry={view.reload} />;
    // When the documents loaded, this yields false, which React does not draw: the account rows
    // speak for themselves. When they failed, the retry stands above the accounts, which are still
    // listed.
    if (showsBills) return postpaid.documentsFailed && <LoadProblem onRetry={postpaid.refetchDocuments} />;
    if (isPostpaid) return <EmptyPostpaid hasPostpaid={view.hasPostpaid} />;
    return showsNumbers ? <PrepaidHeading /> : <EmptyPrepaid />;
  };

  // Both bars stand outside the list, so they stay in view while the rows scroll. The summary also
  // needs at least one account among the loaded documents; otherwise there would be nothing to add
  // up.
  return (
    // As an area of the menu the screen has no header above it, but the menu below.
    <ScrollContainer noScroll noBottomInset={isArea} safeAreView={isArea}>
      {/* The group is there for the bills, too: without it the list would be another one, and lose its focus. */}
      <RadioGroup
        framed
        flex={1}
        accessibilityRole={showsNumbers ? 'radiogroup' : undefined}
        accessibilityLabel={showsNumbers ? t('Prepaid.Description') : ''}
        value={view.selectedMsisdn}
        onPress={view.chooseNumber}
      >
        <LongList
          data={rows}
          keyExtractor={keyOf}
          renderItem={({ item }) =>
            'msisdn' in item ? <TopUpNumber {...item} /> : <PostpaidAccount account={item} tab={postpaid} />
          }
          ListHeaderComponent={
            <>
              <Typography
                variant="headline2"
                accessibilityRole="header"
                aria-level={isArea ? 1 : 2}
                marginBottom={8}
              >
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
              <AccessibilityTabHeader>
                {t(isPostpaid ? 'Tab.Postpaid' : 'Tab.Prepaid')}
              </AccessibilityTabHeader>
              {content()}
            </>
          }
          initialNumToRender={4}
        />
      </RadioGroup>
      {showsNumbers && <PrepaidTopUp isChosen={view.isPrepaidChosen} />}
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
