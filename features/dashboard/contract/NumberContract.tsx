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
  Row,
  ScrollContainer,
  SkeletonRow,
  SkeletonTileWithIcon,
  Typography,
  withText,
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
  useFocusEffect(useCallback(() => void refetch(), [refetch]));

  if (isLoading) return <ContractSkeleton />;
  if (!contract) return <LoadFailed onRetry={() => void refetch()} />;
  return (
    <ScrollContainer>
      <Row flexWrap="wrap" alignItems="center" gap={16} marginBottom={32}>
        <DefaultServiceIconWithState msisdn={msisdn} />
        <Column flexGrow={1} flexShrink={1} flexBasis={withText(190)}>
          <Typography variant="headline4" accessibilityRole="header">
            {contactName ?? formatMsisdn(msisdn)}
          </Typography>
          {contactName ? <Typography variant="bodyMedium1">{formatMsisdn(msisdn)}</Typography> : null}
        </Column>
      </Row>
      <ContractOfType type={type} contract={contract} msisdn={msisdn} />
    </ScrollContainer>
  );
}

interface ContractOfTypeProps {
  type?: AccountType;
  contract: ContractData;
  msisdn: string;
}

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
      return <AccessibilityTitle>{t('ContractDetails')}</AccessibilityTitle>;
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
