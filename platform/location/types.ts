/**
 * Latitude and longitude are in degrees, on the phone and in the browser.
 */
export interface Position {
  latitude: number;
  longitude: number;
}
export type LocationPermission = 'granted' | 'denied' | 'undetermined';
