import { useOtpContactQuery } from '@/core/api';
import {
  saveTrustedDeviceAuthType,
  saveTrustedDeviceInfo,
  selectDeviceId,
  TrustedDeviceAuthType,
  useAppDispatch,
  useAppSelector,
} from '@/core/store';
import { useAppNavigation } from '@/shell/navigation';
import { toTrustedDeviceInfo } from '@/shell/session';

/** Where codes go now, and the way to change it. */
export function useTwoStepsVerificationTile() {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { data = {} } = useOtpContactQuery(useAppSelector(selectDeviceId), true);
  const info = toTrustedDeviceInfo(data);

  return {
    contactType: info.contactType,
    otpContact: data.email || data.msisdn,
    moveToTwoStepVerificationProcess: () => {
      dispatch(saveTrustedDeviceInfo(info));
      dispatch(saveTrustedDeviceAuthType(TrustedDeviceAuthType.TWO_STEP_VERIFICATION));
      navigation.navigate('TwoStepVerificationView');
    },
  };
}
