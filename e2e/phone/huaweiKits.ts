/** What the views of Huawei's map take and tell. */
const views: Record<string, { properties: string[]; events: string[] }> = {
  HMSMapView: {
    properties: ['camera', 'mapPadding', 'mapType', 'myLocationEnabled', 'myLocationButtonEnabled'],
    events: ['MapReady', 'CameraIdle'],
  },
  HMSMarkerView: { properties: ['coordinate', 'title'], events: ['InternalClick'] },
};

/** React Native asks for these where a library still has views of the old kind. */
export const oldViews = {
  RN$LegacyInterop_UIManager_getConstants: () => ({
    LazyViewManagersEnabled: true,
    ViewManagerNames: Object.keys(views),
  }),
  RN$LegacyInterop_UIManager_getConstantsForViewManager: (name: string) => {
    const { properties = [], events = [] } = views[name] ?? {};
    return {
      NativeProps: Object.fromEntries(properties.map((property) => [property, 'Map'])),
      directEventTypes: Object.fromEntries(
        events.map((event) => [`top${event}`, { registrationName: `on${event}` }]),
      ),
    };
  },
  RN$LegacyInterop_UIManager_getDefaultEventTypes: () => ({}),
};

/** The modules of a build with the map-kit key, on a phone in Kraków. */
export const createKits = (log: string[]) => ({
  HMSMapViewModule: {
    setLiteMod: () => undefined,
    initializer: (_key: string, country: string) => Promise.resolve(void log.push(`map ${country}`)),
  },
  HMSLocationKit: { init: () => Promise.resolve(void log.push('location')) },
  HMSFusedLocation: { getLastLocation: () => Promise.resolve({ latitude: 50.0647, longitude: 19.945 }) },
});
