import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationOptions, NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';

import type { TextAddress } from '@/core/i18n';

/** Every route of the app with its parameters. Each feature adds its own beside its registrations. */
export interface AppRoutes {}

declare global {
  // eslint-disable-next-line @typescript-eslint/no-namespace -- where React Navigation looks for the app's routes
  namespace ReactNavigation {
    interface RootParamList extends AppRoutes {}
  }
}

/** The same routes in the form that a navigator takes. */
export type Routes = Pick<AppRoutes, keyof AppRoutes>;
export type RouteName = keyof AppRoutes;

/** A route with its parameters, as it is opened. */
export type RouteTarget = {
  [Name in RouteName]: undefined extends AppRoutes[Name]
    ? [name: Name, params?: AppRoutes[Name]]
    : [name: Name, params: AppRoutes[Name]];
}[RouteName];

export interface ScreenProps<Name extends RouteName> {
  route: { params: AppRoutes[Name] };
}

interface ScreenOptions extends Omit<NativeStackNavigationOptions, 'title'> {
  /** The title's text, if it is not `ViewTitles:` with the name of the route. Null: the screen has none, or sets it. */
  titleKey?: TextAddress | null;
  /** The screens that tell what became of what this one sends. */
  results?: readonly RouteName[];
}

/** One registered screen. */
export interface ScreenRecord {
  name: RouteName;
  // eslint-disable-next-line @typescript-eslint/no-explicit-any -- `screen` has checked it against its name
  component: ComponentType<any>;
  options: ScreenOptions;
  initialParams?: object;
}

/** Who has no title in `ViewTitles` says where it is, or shows none. */
export type Settings<Name extends RouteName> = `ViewTitles:${Name}` extends TextAddress
  ? [options?: ScreenOptions, initialParams?: Partial<AppRoutes[Name]>]
  : [
      options: ScreenOptions & ({ titleKey: TextAddress | null } | { headerShown: boolean }),
      initialParams?: Partial<AppRoutes[Name]>,
    ];

/**
 * Registers a screen whose code is there already, or comes by a rule of its own. Its parameters must be those of the
 * route.
 */
export const loadedScreen = <Name extends RouteName>(
  name: Name,
  component: ComponentType<ScreenProps<Name>>,
  ...[options = {}, initialParams]: Settings<Name>
): ScreenRecord => ({ name, component, options, initialParams });

/** The navigation of the screen that asks, with every route of the app known by name and parameters. */
export const useAppNavigation = () => useNavigation<NativeStackNavigationProp<Routes>>();
