/**
 * The phone book's shapes, shared by the phone and the browser.
 */
export interface PhoneBookEntry {
  name: string;
  phoneNumbers: string[];
}
export type ContactsPermission = 'granted' | 'denied' | 'undetermined';
