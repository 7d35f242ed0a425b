/*
 * Loads the contract of one number and shows it under the number's name and icon. The account
 * type, found separately from the contract, decides in ContractOfType which layout reads the data.
 * Loading shows a skeleton, and a missing contract a retry.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { useAccounts } from '@/core/accounts';
import { AccountType, useGetContractDetailsQuery, type ContractData } from '@/core/api';
import { formatMsisdn } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import { AccessibilityTitle } from '@/shell/accessibility';
import { LoadFailed } from '@/shell/screens';
import {
  Column,
  DefaultServiceIconWithState,
  ScrollContainer,
  SkeletonRow,
  SkeletonTileWithIcon,
  Typography,
} from '@/ui-kit';

import { PostpaidContract } from './PostpaidContract';
import { ToppedUpContract } from './ToppedUpContract';

interface NumberContractProps {
  msisdn: string;
  contactName?: string;
}

export function NumberContract({ msisdn, contactName }: NumberContractProps) {
  const { data: contract, isLoading, refetch } = useGetContractDetailsQuery(msisdn);
  const type = useAccounts().getBrandFormMsisdn(msisdn);
  // Asks again whenever the screen gains focus, so changes made on a screen opened from here show
  // on return. useCallback is needed, as a new function on each render would run the effect again;
  // void keeps the promise from being returned as a cleanup.
  useFocusEffect(useCallback(() => void refetch(), [refetch]));

  if (isLoading) return <ContractSkeleton />;
  // Tests the data and not the error, so a contract already loaded stays on screen when asking
  // again fails.
  if (!contract) return <LoadFailed onRetry={() => void refetch()} />;
  return (
    <ScrollContainer>
      <Column alignItems="flex-start" marginBottom={48}>
        <DefaultServiceIconWithState msisdn={msisdn} />
        <Typography
          variant={contactName ? 'headline2' : 'headline4'}
          accessibilityRole="header"
          marginTop={32}
        >
          {contactName ?? formatMsisdn(msisdn)}
        </Typography>
        {contactName ? <Typography variant="bodyMedium1">{formatMsisdn(msisdn)}</Typography> : null}
      </Column>
      <ContractOfType type={type} contract={contract} msisdn={msisdn} />
    </ScrollContainer>
  );
}

interface ContractOfTypeProps {
  type?: AccountType;
  contract: ContractData;
  msisdn: string;
}

/**
 * The type is taken out, and the remaining contract and msisdn go on to the layout. An undefined
 * type ends in the default case too.
 */
function ContractOfType({ type, ...contract }: ContractOfTypeProps) {
  const { t } = useTranslation('ContractDetailsView');
  switch (type) {
    case AccountType.POSTPAID:
      return <PostpaidContract {...contract} />;
    case AccountType.PREPAID:
    case AccountType.MIX:
      return <ToppedUpContract {...contract} isMix={type === AccountType.MIX} />;
    default:
      // Of a type that the app does not know, it cannot say what the contract means.
      return <AccessibilityTitle>{t('Title')}</AccessibilityTitle>;
  }
}

const ContractSkeleton = () => (
  <ScrollContainer>
    <SkeletonRow width={96} height={16} marginBottom={32} />
    {Array.from({ length: 6 }, (_, tile) => (
      <SkeletonTileWithIcon key={tile} marginBottom={16} />
    ))}
  </ScrollContainer>
);
