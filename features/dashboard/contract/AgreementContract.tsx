/*
 * Shows the instalment agreement selected in the user context. The plans come as one list, in
 * which the selected id is looked up; the heading and number are drawn from the context alone, and
 * Plan adds the rest when the lookup succeeds. Plan derives the status tile and the next payment
 * from the item, and opens the instalment details through the callback it is given.
 */
import { useChangeContext } from '@/core/accounts';
import { formatCurrency } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import {
  formatBankAccountNumber,
  InstallmentsTile,
  inSequence,
  useInstallments,
  type InstallmentPlanItem,
} from '@/features/payments';
import { LoadFailed } from '@/shell/screens';
import {
  CircledTickIcon,
  Row,
  ScrollContainer,
  SectionTitle,
  SkeletonProductSection,
  Typography,
  useReTheme,
} from '@/ui-kit';

import { dateText } from './contractTexts';
import { FactTile } from './FactTile';

/**
 * The statuses that are shown with a text. Another value coming from the server leaves the status
 * tile out.
 */
const states = ['ACTIVE', 'CANCELLED', 'DUE', 'PAID_OFF'] as const;

/** What the selected instalment agreement says. Its number is known also when the operator tells no more. */
export function AgreementContract() {
  const { t } = useTranslation('ContractDetailsView');
  const { selectedAgreementId } = useChangeContext();
  const { instalmentPlans, isLoading, isError, refetch, moveToInstallmentsDetails } = useInstallments();
  const item = instalmentPlans.find(({ id }) => id === selectedAgreementId);

  // An error takes the screen only when the plan is absent, so a plan already loaded stays visible
  // if a later request fails. A list that loads without this agreement is no error: the number is
  // shown and no retry is offered.
  if (!item && isError) return <LoadFailed onRetry={() => void refetch()} />;
  if (isLoading) {
    return (
      <ScrollContainer>
        <SkeletonProductSection />
      </ScrollContainer>
    );
  }
  return (
    <ScrollContainer>
      <Typography variant="headline4" accessibilityRole="header" marginBottom={24}>
        {t('AgreementInstallment')}
      </Typography>
      <SectionTitle>{t('AgreementInfo')}</SectionTitle>
      <FactTile label={t('AgreementNo')}>{selectedAgreementId}</FactTile>
      {item && <Plan item={item} onOpen={() => moveToInstallmentsDetails(item)} />}
    </ScrollContainer>
  );
}

/** What was bought, and what is to be paid next. */
function Plan({ item, onOpen }: { item: InstallmentPlanItem; onOpen: () => void }) {
  const { t } = useTranslation('ContractDetailsView');
  const { contrastGreenTwo } = useReTheme().components.Typography;
  const { salesDate, bankAccountNumber, installments } = item;
  // Looking the status up in the list narrows it to a known value, which the translation key below
  // needs. An unknown status becomes undefined and also hides the payment section.
  const status = states.find((one) => one === item.status);
  // The first unpaid instalment in sequence order, not in the order received: for 3, 1, 2 with 1
  // paid, it is number 2. Undefined once all are paid.
  const next = inSequence(installments).find(({ paid }) => !paid);

  // Payment details appear for an ACTIVE plan that has an unpaid instalment or an account number.
  // The account number is copied as received, while its formatted version is what is displayed.
  return (
    <>
      <FactTile label={t('AgreementStartDate')}>{dateText(salesDate)}</FactTile>
      {status && (
        <FactTile label={t('Status')}>
          <Row alignItems="center" gap={8}>
            <CircledTickIcon size={16} />
            <Typography variant="bodyMedium1" color={contrastGreenTwo}>
              {t(`InstallmentStatus.${status}`)}
            </Typography>
          </Row>
        </FactTile>
      )}
      <SectionTitle marginTop={8}>{t('AgreementItems')}</SectionTitle>
      <InstallmentsTile item={item} onPress={onOpen} />
      {status === 'ACTIVE' && (next || bankAccountNumber) && (
        <>
          <SectionTitle marginTop={8}>{t('PaymentInfo')}</SectionTitle>
          {next && <FactTile label={t('NearestPayment')}>{formatCurrency(next.amount)}</FactTile>}
          {next && <FactTile label={t('PaymentDate')}>{dateText(next.dueDate)}</FactTile>}
          {bankAccountNumber ? (
            <FactTile label={t('BankAccountNo')} copied={bankAccountNumber}>
              {formatBankAccountNumber(bankAccountNumber)}
            </FactTile>
          ) : null}
        </>
      )}
    </>
  );
}
