import { Dimensions } from 'react-native';

/** The width that a screen's content has between its margins. */
export function useScreenWidth() {
  const { width } = Dimensions.get('window');
  return { width: width > 0 ? width - 32 : 1 };
}
