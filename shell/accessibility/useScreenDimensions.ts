import { Dimensions } from 'react-native';

import { useScreenWidth } from '@/ui-kit';

/** The room that a layout drawn to the screen's size has: the width between the margins, the whole height. */
export const useScreenDimensions = () => ({
  ...useScreenWidth(),
  height: Dimensions.get('window').height,
});
