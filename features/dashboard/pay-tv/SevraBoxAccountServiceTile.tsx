/*
 * Draws one pay-TV service as a tile, with its kind and details in the header and its bill below.
 * A press on the header leads to the provider's app or its store page. Counts and fees that are
 * missing become 0, which hides the line or the bill that depends on them.
 */
import { formatCurrency, formatMonth, formatMsisdn, formatToMMDDUserFriendly } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import type { SevraBoxService } from '@/features/care';
import { accessibleGroup, Column, Row, RuvudOruNoCopyIcon, Tile, Typography } from '@/ui-kit';

import { navigateToDorna } from './navigateToDorna';

const names = {
  DTH: 'SevraBox.ContractType.DTH',
  INTERNET: 'SevraBox.ContractType.INTERNET',
  DVBT: 'SevraBox.ContractType.DVBT',
  PHONE: 'SevraBox.ContractType.PHONE',
} as const;

/**
 * Object.hasOwn ignores inherited keys, so a type such as 'toString' is not taken for a name, as
 * it would be with the in operator. A missing type has no name either.
 */
const isNamed = (type = ''): type is keyof typeof names => Object.hasOwn(names, type);

/** One pay-TV service with its current bill. The provider's own app knows more. */
export function SevraBoxAccountServiceTile({ service }: { service: SevraBoxService }) {
  const { t } = useTranslation('MainView');
  const { contractType, cardNumber, msisdn, countOfMultiRoom = 0, totalFee = 0, dueDate } = service;
  const from = service.billingCycle?.from;
  // A card number with a countOfMultiRoom of 2 and no msisdn gives two lines, as the filter drops
  // the gap between them. The text of each line is also its React key, so the lines must differ.
  const details = [
    cardNumber,
    msisdn ? formatMsisdn(msisdn) : '',
    countOfMultiRoom > 0 ? t('SevraBox.MultiRoom', { countOfMultiRoom }) : '',
  ].filter(Boolean);

  // A contract type without a name, such as 'RADIO', is shown under the name for DTH. The bill
  // needs a start of the billing cycle, a due date and a fee above 0 together.
  return (
    <Tile skipRadius skipSeparator>
      <Tile.Header leftIcon={<RuvudOruNoCopyIcon size={36} />} onPress={navigateToDorna}>
        <Column flex={1}>
          <Typography variant="bodyMedium2">
            {t(names[isNamed(contractType) ? contractType : 'DTH'])}
          </Typography>
          {details.map((detail) => (
            <Typography key={detail} variant="bodySmall1">
              {detail}
            </Typography>
          ))}
        </Column>
      </Tile.Header>
      {from && dueDate && totalFee > 0 ? (
        <Tile.Body marginTop={0}>
          <Row alignItems="center" gap={16} accessibilityRole="text" {...accessibleGroup}>
            <Column flex={1}>
              <Typography variant="bodyMedium2">
                {t('SevraBox.BillsDateMonth') + formatMonth(from)}
              </Typography>
              <Typography variant="bodySmall1">
                {t('SevraBox.PaymentTo', { paymentTo: formatToMMDDUserFriendly(dueDate) })}
              </Typography>
            </Column>
            <Typography variant="bodyLarge2">{formatCurrency(totalFee)}</Typography>
          </Row>
        </Tile.Body>
      ) : null}
    </Tile>
  );
}
