/*
 * Shows whether the device or contact was accepted, as the route's `success` says. On success the
 * button leaves the process through `complete`; on failure it calls `restart`, which finds out
 * where to go on. The title depends on the contact type and the kind of authorisation, both read
 * from the store.
 */
import { useTranslation } from '@/core/i18n';
import {
  saveAuthorizationRequire,
  selectMainFlowNavigator,
  selectTrustedDeviceAuthType,
  selectTrustedDeviceContactType,
  TrustedDeviceAuthType,
  TrustedDeviceContactType,
  useAppDispatch,
  useAppSelector,
} from '@/core/store';
import { OutcomeIcon, ResultScreen } from '@/shell/forms';
import { useOnboardingActor } from '@/shell/machines';
import { useAppNavigation, useBackPress, type ScreenProps } from '@/shell/navigation';

import { useDeviceRestart } from './useDeviceRestart';
import { useTrustedDeviceTitle } from './useTrustedDeviceTitle';

/** The end of each case. A failure leads back to its beginning. */
export function TrustedDeviceResultView({ route }: ScreenProps<'TrustedDeviceResultView'>) {
  const { t } = useTranslation('TrustedDeviceResultView');
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const [, send] = useOnboardingActor();
  const contactType = useAppSelector(selectTrustedDeviceContactType);
  const authType = useAppSelector(selectTrustedDeviceAuthType);
  const isHomeOpen = useAppSelector(selectMainFlowNavigator);
  const { restart, isLoading } = useDeviceRestart();
  useTrustedDeviceTitle();

  const complete = () => {
    // Without an open home there is no such view to pop to, and the `Complete` event alone leads
    // on.
    if (isHomeOpen) navigation.popTo('AuthenticatedHomeView');
    dispatch(saveAuthorizationRequire(false));
    send('Complete');
  };
  // Back does the same as the button, so the customer cannot return to the code entry behind this
  // screen.
  useBackPress(route.params.success ? complete : restart);

  if (!route.params.success)
    return (
      <ResultScreen
        icon={<OutcomeIcon isDone={false} />}
        title={t('Title.UNSUCCESS')}
        button={t('Button.UNSUCCESS')}
        isLoading={isLoading}
        onPress={restart}
      />
    );

  // The extra text appears for a phone number after a first authorisation or on a new device, but
  // not after the number has just been changed, nor for e-mail.
  const canChangeLater =
    contactType === TrustedDeviceContactType.MSISDN &&
    authType !== TrustedDeviceAuthType.TWO_STEP_VERIFICATION;
  return (
    <ResultScreen
      icon={<OutcomeIcon isDone />}
      title={t(`Title.SUCCESS.${contactType}.${authType}`)}
      button={t('Button.SUCCESS')}
      onPress={complete}
    >
      {canChangeLater && t('SubTitle')}
    </ResultScreen>
  );
}
