import { useTranslation } from '@/core/i18n';
import { OutcomeIcon, ResultScreen } from '@/shell/forms';

import { useLeaveExchange } from '../useLeaveExchange';
import { useSelectEsim } from './useSelectEsim';

/** For a device that takes no eSIM. */
export function EsimNotSupportedView() {
  const { t } = useTranslation('EsimNotSupportedView');
  const leave = useLeaveExchange();
  const { openDevicesLink } = useSelectEsim();
  return (
    <ResultScreen
      icon={<OutcomeIcon isDone={false} />}
      title={t('Title')}
      button={t('Button.DeviceList')}
      onPress={openDevicesLink}
      close={{ button: t('Button.Close'), onPress: leave }}
    >
      {t('Description')}
    </ResultScreen>
  );
}
