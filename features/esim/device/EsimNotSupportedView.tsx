/*
 * Tells the customer that the device will not do, offers the list of supported devices and a way
 * out of the exchange.
 */
import { useTranslation } from '@/core/i18n';
import { OutcomeIcon, ResultScreen } from '@/shell/forms';
import { Glyph, Row, Typography, useReTheme } from '@/ui-kit';

import { useLeaveExchange } from '../useLeaveExchange';
import { useSelectEsim } from './useSelectEsim';

/** For a device that takes no eSIM. */
export function EsimNotSupportedView() {
  const { t } = useTranslation('EsimNotSupportedView');
  const leave = useLeaveExchange();
  const { openDevicesLink } = useSelectEsim();
  // The button gets a row of its own with text and icon instead of a plain string, so both need
  // the theme's colour for primary buttons set here.
  const { color } = useReTheme().components.PrimaryButton;
  return (
    <ResultScreen
      icon={<OutcomeIcon isDone={false} />}
      title={t('Title')}
      button={
        <Row alignItems="center" gap={8}>
          <Typography variant="bodyLarge2" color={color} flexShrink={1}>
            {t('Button.DeviceList')}
          </Typography>
          <Glyph name="open" size={18} color={color} />
        </Row>
      }
      onPress={openDevicesLink}
      close={{ button: t('Button.Close'), onPress: leave }}
    >
      {t('Description')}
    </ResultScreen>
  );
}
