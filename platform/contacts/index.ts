/*
 * Asks for access to the phone book and reads it into plain names and numbers. Reading does not
 * ask for permission itself, so that comes first.
 */
import {
  Contact,
  ContactField,
  ContactsSortOrder,
  getPermissionsAsync,
  requestPermissionsAsync,
} from 'expo-contacts';

import type { ContactsPermission, PhoneBookEntry } from './types';

export type { ContactsPermission, PhoneBookEntry } from './types';

export const getContactsPermission = async (): Promise<ContactsPermission> =>
  (await getPermissionsAsync()).status;

export const requestContactsPermission = async (): Promise<ContactsPermission> =>
  (await requestPermissionsAsync()).status;

/** The phone book in its own order: on Android the library's default is that of the database. */
export async function readPhoneBook(): Promise<PhoneBookEntry[]> {
  const entries = await Contact.getAllDetails([ContactField.FULL_NAME, ContactField.PHONES], {
    sortOrder: ContactsSortOrder.GivenName,
  });
  // A missing name becomes an empty string, while a missing number is dropped: `flatMap` flattens
  // the empty array away. An entry may therefore have no numbers.
  return entries.map(({ fullName, phones }) => ({
    name: fullName ?? '',
    phoneNumbers: phones.flatMap(({ number }) => number ?? []),
  }));
}
