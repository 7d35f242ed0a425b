import { fetch, NetInfoStateType } from '@react-native-community/netinfo';

/** The mobile network's name, on Wi-Fi too; null when the phone does not tell. */
export async function getCarrierName(): Promise<string | null> {
  const { type, details } = await fetch(NetInfoStateType.cellular);
  return type === NetInfoStateType.cellular ? details.carrier : null;
}
