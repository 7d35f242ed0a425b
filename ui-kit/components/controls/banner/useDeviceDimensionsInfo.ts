import { useEffect, useState } from 'react';
import { Dimensions, useWindowDimensions } from 'react-native';

import { deviceKind, getDeviceKind } from '@/platform/deviceInfo';

const isPortrait = () => Dimensions.get('screen').height >= Dimensions.get('screen').width;
const isLandscape = () => Dimensions.get('screen').width >= Dimensions.get('screen').height;

/** A window with less room, on whatever device, has the layout of a phone. */
const NARROW = 600;

/** Phone or tablet, upright or across. A device that does not tell counts as a phone. */
export function useDeviceDimensionsInfo() {
  const [kind, setKind] = useState(deviceKind ?? 'phone');
  useEffect(() => {
    getDeviceKind().then(
      (answer) => setKind(answer ?? 'phone'),
      () => setKind('phone'),
    );
  }, []);
  const isPhone = useWindowDimensions().width < NARROW || kind === 'phone';
  return { isPortrait, isLandscape, isPhone, isTablet: kind === 'tablet' && !isPhone };
}
