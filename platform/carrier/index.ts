import { NativeModules } from 'react-native';

interface Cellular {
  details: { carrier?: string } | null;
}
const module = NativeModules.RNCNetInfo as { getCurrentState: (kind: 'cellular') => Promise<Cellular> };

/**
 * The mobile network's name, on Wi-Fi too; null when the phone does not tell. The library's own `fetch` would take the
 * answer for the whole phone: on Wi-Fi the app would think itself without internet.
 */
export const getCarrierName = async (): Promise<string | null> =>
  (await module.getCurrentState('cellular')).details?.carrier ?? null;
