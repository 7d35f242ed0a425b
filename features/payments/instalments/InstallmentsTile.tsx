/*
 * Draws a tile for one product with its picture, name and progress, and hands a tap on to its
 * caller. The progress says how many instalments are paid out of how many, unless the status is
 * PAID_OFF, when ContractSettled takes its place.
 */
import { Image } from 'react-native';

import { useTranslation } from '@/core/i18n';
import { CircledTickIcon, Column, Row, Tile, Typography, useReTheme } from '@/ui-kit';

import type { InstallmentPlanItem } from './useInstallments';

/**
 * Both sides of the square that holds the picture. The picture is fitted inside without being
 * cropped, so a narrow one leaves space at its sides.
 */
const PICTURE = 72;

interface InstallmentsTileProps {
  item: InstallmentPlanItem;
  onPress: () => void;
}

/** One product and how far it is paid off. */
export function InstallmentsTile({ item, onPress }: InstallmentsTileProps) {
  const { t } = useTranslation('InstallmentsView');
  // A plan without a list of instalments is read as an empty one and shows 0 of 0 paid. Whether it
  // is settled depends on the status alone: with 12 of 12 paid and another status, the count is
  // still shown.
  const { name, imageUrl, status, installments = [] } = item;
  return (
    <Tile marginBottom={16}>
      <Tile.Header
        alignItems="center"
        onPress={onPress}
        leftIcon={
          imageUrl ? (
            <Image
              source={{ uri: imageUrl }}
              style={{ width: PICTURE, height: PICTURE }}
              resizeMode="contain"
            />
          ) : undefined
        }
      >
        <Column flex={1} gap={4}>
          <Typography variant="bodyMedium2">{name}</Typography>
          {status === 'PAID_OFF' ? (
            <ContractSettled />
          ) : (
            <Typography variant="bodySmall1">
              {t('AgreementStatus', {
                alreadyPaid: installments.filter(({ paid }) => paid).length,
                installmentsInvoices: installments.length,
              })}
            </Typography>
          )}
        </Column>
      </Tile.Header>
    </Tile>
  );
}

/**
 * The colour is read from the theme, so it changes along with it.
 */
function ContractSettled() {
  const { t } = useTranslation('InstallmentsView');
  const { contrastGreenTwo } = useReTheme().components.Typography;
  return (
    <Row alignItems="center" gap={8}>
      <CircledTickIcon size={16} />
      <Typography variant="bodySmall1" color={contrastGreenTwo}>
        {t('ContractSettled')}
      </Typography>
    </Row>
  );
}
