/*
 * Draws one device as a pressable row and passes the whole device object, not just its id, to the
 * details screen.
 */
import { useAppNavigation } from '@/shell/navigation';
import { AndroidIcon, IOSIcon, SimpleTile, Typography, WebIcon } from '@/ui-kit';

import { nameOf, type TrustedDevice } from './api';

const systemIcons: Partial<Record<string, typeof IOSIcon>> = {
  ios: IOSIcon,
  ipados: IOSIcon,
  android: AndroidIcon,
};

/** A device in the list, by the name that it signed in with. */
export function TrustedDeviceTile({ device }: { device: TrustedDevice }) {
  const { name, browserName, type, osName = '' } = device;
  const navigation = useAppNavigation();
  const isBrowser = type === 'WEB';
  // The browser type wins over the system. A system missing from the map gives undefined, and the
  // tile is then drawn without an icon.
  const Icon = isBrowser ? WebIcon : systemIcons[osName];
  return (
    <SimpleTile
      icon={Icon && <Icon />}
      onPress={() => navigation.navigate('TrustedDeviceDetailsView', { device })}
    >
      <Typography variant="bodyMedium2">
        {isBrowser && name && browserName ? `${name} (${browserName})` : nameOf(device)}
      </Typography>
    </SimpleTile>
  );
}
