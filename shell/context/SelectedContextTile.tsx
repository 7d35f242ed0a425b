import type { ReactNode } from 'react';

import type { AccountType } from '@/core/api';
import { formatMsisdn } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import {
  Center,
  CircledTickIcon,
  Column,
  DefaultServiceIconWithState,
  LeftChevronIcon,
  Row,
  Tile,
  TouchableOpacity,
  Typography,
  type TileProps,
} from '@/ui-kit';

import { AdditionalNumbers } from './AdditionalNumbers';
import { useSelectedContextTile } from './useSelectedContextTile';

export interface SelectedContextTileProps extends TileProps {
  filter?: AccountType;
  /** The numbers that the picker offers in place of all. */
  optionalMsisdns?: string[];
  /** Lets the customer choose another number or agreement, where there is another. */
  changeContextAllowed?: boolean;
  customOnPress?: () => void;
  disableLeftIcon?: boolean;
  showCheckMarkIcon?: boolean;
  checkMarkIconEnabled?: boolean;
  endHeaderComponent?: ReactNode;
  showAdditionalNumbers?: boolean;
}

/** Says at the top of a screen which number or agreement it is about. */
export function SelectedContextTile({
  filter,
  optionalMsisdns,
  changeContextAllowed,
  customOnPress,
  disableLeftIcon,
  showCheckMarkIcon,
  checkMarkIconEnabled,
  endHeaderComponent,
  showAdditionalNumbers,
  ...tileProps
}: SelectedContextTileProps) {
  const { t } = useTranslation('MsisdnDetailsView');
  const context = useSelectedContextTile(filter, optionalMsisdns);
  const { selectedMsisdn, selectedAgreementId: agreementId, additionalMsisdns } = context;

  const selected = agreementId || selectedMsisdn;
  const mayChange =
    changeContextAllowed && [...context.msisdns, ...context.agreements].some((id) => id !== selected);
  const onPress = customOnPress ?? (mayChange ? context.onChangeNumberClick : undefined);
  const ownName = agreementId ? context.agreementName : context.msisdnName;
  const name = ownName || t(agreementId ? 'AgreementInstallment' : 'MyNumber');
  const shown = agreementId || formatMsisdn(selectedMsisdn);
  const change = mayChange ? t(agreementId ? 'ChangeAgreement' : 'ChangeNumber') : '';

  const icon = showCheckMarkIcon ? (
    <CircledTickIcon width={36} height={36} enabled={checkMarkIconEnabled} />
  ) : (
    <DefaultServiceIconWithState width={36} height={36} msisdn={selectedMsisdn || agreementId} />
  );
  const texts = (
    <Column flex={1} justifyContent="center">
      <Typography variant="bodyMedium2" marginBottom={2}>
        {name}
      </Typography>
      <Typography variant="bodyMedium1">{shown}</Typography>
    </Column>
  );

  return (
    <Tile marginBottom={16} importantForAccessibility="yes" {...tileProps}>
      <Tile.Header
        leftIcon={!disableLeftIcon && <Center flex={1}>{icon}</Center>}
        tileActionComponent={endHeaderComponent}
      >
        {onPress ? (
          // The picture at the left is a button of its own, and a button may hold no other.
          <TouchableOpacity
            style={{ flex: 1 }}
            onPress={onPress}
            accessibilityLabel={[`${name} ${shown}`, change].filter(Boolean).join(', ')}
          >
            <Row alignItems="center">
              {texts}
              {endHeaderComponent ? null : <LeftChevronIcon width={8} height={13} marginLeft={16} />}
            </Row>
          </TouchableOpacity>
        ) : (
          texts
        )}
      </Tile.Header>
      {showAdditionalNumbers && additionalMsisdns.length > 0 ? (
        <Tile.Body>
          <AdditionalNumbers additionalMsisdn={additionalMsisdns} />
        </Tile.Body>
      ) : null}
    </Tile>
  );
}
