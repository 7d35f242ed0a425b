/*
 * Lists the dates, number and billing data of a postpaid contract, below the offers that apply to
 * it. The two offer conditions are independent, so a permanent contract that is also ending shows
 * both, the ending one first.
 */
import type { ContractData } from '@/core/api';
import { formatMsisdn } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import { formatBankAccountNumber } from '@/features/payments';
import { SectionTitle } from '@/ui-kit';

import { ContractOffer } from './ContractOffer';
import { dateText } from './contractTexts';
import { FactTile } from './FactTile';

interface ContractProps {
  contract: ContractData;
  msisdn: string;
}

/** A contract that is paid by bills. */
export function PostpaidContract({ contract, msisdn }: ContractProps) {
  const { t } = useTranslation('ContractDetailsView');
  // Without a billing period both ends are undefined and each becomes a dash, instead of the read
  // failing.
  const { isContractEnding, permanentContract, billingPeriod = {}, bankAccountNumber } = contract;
  // The period is built as one string because FactTile styles only a string child itself; separate
  // expressions would arrive as an array. The account number tile is left out when there is no
  // number, while missing dates keep their tiles.
  return (
    <>
      {isContractEnding && (
        <ContractOffer
          title={t('Postpaid.Information.Title')}
          content={t('Postpaid.Information.Description')}
        />
      )}
      {permanentContract && (
        <ContractOffer
          title={t('Postpaid.Information.Title.Permanent')}
          content={t('Postpaid.Information.Description.Permanent')}
        />
      )}
      <SectionTitle>{t('ContractDetails')}</SectionTitle>
      <FactTile label={t('StartDate')}>{dateText(contract.startDate)}</FactTile>
      <FactTile label={t('EndDate')}>
        {permanentContract ? t('Permanent') : dateText(contract.endDate)}
      </FactTile>
      <FactTile label={t('PhoneNumber')} copied={msisdn}>
        {formatMsisdn(msisdn)}
      </FactTile>
      <SectionTitle marginTop={8}>{t('BillingData')}</SectionTitle>
      <FactTile label={t('CurrentBillingPeriod')}>
        {`${dateText(billingPeriod.from)} - ${dateText(billingPeriod.to)}`}
      </FactTile>
      {bankAccountNumber ? (
        <FactTile label={t('AccountNumber')} copied={bankAccountNumber}>
          {formatBankAccountNumber(bankAccountNumber)}
        </FactTile>
      ) : null}
    </>
  );
}
