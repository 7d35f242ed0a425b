import { useEffect, useState } from 'react';
import { Dimensions } from 'react-native';

import { deviceKind, getDeviceKind } from '@/platform/deviceInfo';

const isPortrait = () => Dimensions.get('screen').height >= Dimensions.get('screen').width;
const isLandscape = () => Dimensions.get('screen').width >= Dimensions.get('screen').height;

/** Phone or tablet, upright or across. A device that does not tell counts as a phone. */
export function useDeviceDimensionsInfo() {
  const [kind, setKind] = useState(deviceKind ?? 'phone');
  useEffect(() => {
    getDeviceKind().then(
      (answer) => setKind(answer ?? 'phone'),
      () => setKind('phone'),
    );
  }, []);
  return { isPortrait, isLandscape, isPhone: kind === 'phone', isTablet: kind === 'tablet' };
}
