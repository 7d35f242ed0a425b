/*
 * Serves the phone book of the simulated device, where having no list stands for refused access.
 */
import { device } from '../simulatedDevice';
import type { ContactsPermission, PhoneBookEntry } from './types';

export type { ContactsPermission, PhoneBookEntry } from './types';

export const getContactsPermission = (): Promise<ContactsPermission> =>
  Promise.resolve(device.contacts ? 'granted' : 'denied');

/**
 * There is nobody to ask, so a request just reports the present state.
 */
export const requestContactsPermission = getContactsPermission;

export const readPhoneBook = (): Promise<PhoneBookEntry[]> => Promise.resolve(device.contacts ?? []);
