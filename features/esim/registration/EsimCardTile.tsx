/*
 * Draws one card of the registration form with its two fields and a button to remove it. The tile
 * keeps no state: it reads the texts and errors from `card` and reports typing, leaving a field
 * and removal to `form`, which is shared by the tiles.
 */
import { digitsOf, SIM_CARD_NUMBER_LENGTH, SSO_KEYBOARD_TYPE } from '@/core/format';
import { Trans, useTranslation } from '@/core/i18n';
import { PhoneField } from '@/shell/forms';
import { Column, CrossIcon, Input, InvalidMessage, Row, Tile, TouchableOpacity, Typography } from '@/ui-kit';

import { ESimQrCode } from './ESimQrCode';
import type { CardEntry, CardForm } from './useCardForm';

interface EsimCardTileProps {
  /**
   * Its texts only fill the fields at first, through `defaultValue`; later typing goes out through
   * `form.type`.
   */
  card: CardEntry;
  /** Its place in the list, from one. */
  position: number;
  /**
   * Its methods are called with the card's `id`, not its position, because positions shift: once
   * card 2 is removed, card 3 becomes the second but keeps its `id`.
   */
  form: CardForm;
}

/** A number with its card, and what the operator has against it. */
export function EsimCardTile({ card, position, form }: EsimCardTileProps) {
  const { t } = useTranslation('ESimCardDataView');
  // `errors` belong to single fields and are shown there, while `refusal` concerns the whole card,
  // so it marks the tile and stands below it. A refusal without a translation is shown as the bare
  // code, because it is also passed to `t` as the default.
  const { id, errors, refusal } = card;
  return (
    <Column marginBottom={16}>
      <Tile skipSeparator invalid={Boolean(refusal)}>
        <Tile.Body>
          <Row justifyContent="flex-end">
            <TouchableOpacity accessibilityLabel={t('Remove', { position })} onPress={() => form.remove(id)}>
              <CrossIcon size={20} />
            </TouchableOpacity>
          </Row>
          <PhoneField
            label={t('PhoneNo')}
            defaultValue={card.msisdn}
            error={errors.msisdn}
            onChangeText={(text) => form.type(id, 'msisdn', text)}
            onBlur={() => form.leave(id, 'msisdn')}
          />
          <Typography variant="bodyMedium1" marginTop={24} importantForAccessibility="no">
            <Trans
              ns="ESimCardDataView"
              i18nKey="CardNo"
              components={[
                <Typography key="name" variant="bodyMedium1" />,
                <Typography key="length" variant="hintText1" />,
              ]}
            />
          </Typography>
          <Typography variant="hintText1" marginBottom={8}>
            {t('TileDescription')}
          </Typography>
          <Input
            accessibilityLabel={`${t('CardNo.Label')}, ${t('accessible:Required')}`}
            keyboardType={SSO_KEYBOARD_TYPE}
            maxLength={SIM_CARD_NUMBER_LENGTH}
            clean={digitsOf}
            defaultValue={card.cardNumber}
            invalid={Boolean(errors.cardNumber)}
            invalidMessage={errors.cardNumber}
            onChangeText={(text) => form.type(id, 'cardNumber', text)}
            onBlur={() => form.leave(id, 'cardNumber')}
          />
          <ESimQrCode />
        </Tile.Body>
      </Tile>
      {refusal ? <InvalidMessage isInvalid>{t(refusal, refusal)}</InvalidMessage> : null}
    </Column>
  );
}
