import { lateScreen } from '@/shell/navigation';
import { useDeviceDimensionsInfo } from '@/ui-kit';

import { TabsNavigator } from './TabsNavigator';

const DrawerNavigator = lateScreen(() => import('./DrawerNavigator').then((m) => m.DrawerNavigator));

/** The main areas: tabs on a phone, a menu at the side where there is room for one. */
export function AuthenticatedMenuNavigator() {
  const { isPhone } = useDeviceDimensionsInfo();
  return isPhone ? <TabsNavigator /> : <DrawerNavigator />;
}
