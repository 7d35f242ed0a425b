import { hasHuaweiServices } from '../deviceInfo';

let start: Promise<void> | undefined;

async function startBoth(key: string) {
  const { default: Map } = await import('@hmscore/react-native-hms-map');
  // A build without the map-kit key has no such module.
  if (!Map.module) return;
  // The maps come from the kit's servers in Germany.
  await Map.module.initializer(key, 'DE');
  const { default: Location } = await import('@hmscore/react-native-hms-location');
  await Location.LocationKit.Native.init();
}

/** Makes Huawei's map and location kits ready, once, on a device that has them. */
export function initializeHMSMap(key: string): Promise<void> {
  if (!hasHuaweiServices()) return Promise.resolve();
  start ??= startBoth(key).catch((error: unknown) => console.error('Error initializing HMS Map:', error));
  return start;
}
