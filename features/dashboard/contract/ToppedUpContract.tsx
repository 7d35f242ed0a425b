/*
 * Lists the facts of a Prepaid or Mix contract, with the offer of a new contract on top. Tiles
 * that concern money lead to the top-up payment, and the tariff tile to the tariff plan.
 */
import type { ContractData } from '@/core/api';
import { formatMsisdn } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import { usePrepaidPayments } from '@/features/payments';
import { useAppNavigation } from '@/shell/navigation';
import { SectionTitle } from '@/ui-kit';

import { ContractOffer } from './ContractOffer';
import { amountText, dateText } from './contractTexts';
import { FactTile } from './FactTile';

interface ToppedUpContractProps {
  contract: ContractData;
  msisdn: string;
  /** A contract with a regular top-up. */
  isMix: boolean;
}

/** A contract that is paid by top-ups. */
export function ToppedUpContract({ contract, msisdn, isMix }: ToppedUpContractProps) {
  const { t } = useTranslation('ContractDetailsView');
  const navigation = useAppNavigation();
  const { navigateToPayment } = usePrepaidPayments();
  // Wrapped so that nothing from the press event reaches navigateToPayment as an argument.
  const topUp = () => navigateToPayment();

  // Made once and placed in one of two spots below. For Mix it cannot be pressed, since the top-up
  // amount tile beside it already leads to the payment.
  const expiry = (
    <FactTile label={t('ExpiryDate')} onPress={isMix ? undefined : topUp}>
      {dateText(contract.expiryDate)}
    </FactTile>
  );
  // Prepaid has the expiry date right after the activation date. Mix has the contract's end date
  // there, and the expiry follows the top-up amount.
  return (
    <>
      <ContractOffer title={t('Prepaid.Information.Title')} content={t('Prepaid.Information.Description')} />
      <SectionTitle>{t('ContractDetails')}</SectionTitle>
      <FactTile label={t(isMix ? 'Mix.ActivationDate' : 'ActivationDate')}>
        {dateText(contract.activationDate)}
      </FactTile>
      {isMix ? <FactTile label={t('EndDate')}>{dateText(contract.endDate)}</FactTile> : expiry}
      <FactTile label={t('PhoneNumber')} copied={msisdn}>
        {formatMsisdn(msisdn)}
      </FactTile>
      <FactTile label={t('Tariff')} onPress={() => navigation.navigate('TariffPlanView')}>
        {contract.tariff ?? '-'}
      </FactTile>
      {isMix && (
        <FactTile label={t('TopUpAmount')} onPress={topUp}>
          {amountText(contract.topUpAmount)}
        </FactTile>
      )}
      {isMix && expiry}
      <FactTile label={t('Balance')} onPress={topUp}>
        {amountText(contract.accountBalance)}
      </FactTile>
    </>
  );
}
