import { cleanUpMsisdn } from '@/core/format';
import { getContactsPermission, readPhoneBook, requestContactsPermission } from '@/platform/contacts';

/** One number of a person in the phone book. */
export interface DeviceContact {
  name: string;
  /** The nine national digits. */
  msisdn: string;
}

/** The customer is asked while the answer is still open, and never again after a refusal. */
async function mayRead() {
  const status = await getContactsPermission();
  return (status === 'undetermined' ? await requestContactsPermission() : status) === 'granted';
}

export async function fetchContacts(): Promise<DeviceContact[]> {
  try {
    if (!(await mayRead())) return [];
    const entries = await readPhoneBook();
    console.info(`[fetchContacts] found: ${entries.length} contacts`);
    return entries.flatMap(({ name, phoneNumbers }) =>
      phoneNumbers.flatMap((number) => {
        const msisdn = cleanUpMsisdn(number);
        return msisdn ? { name, msisdn } : [];
      }),
    );
  } catch (error) {
    console.error('Fetch contact error:', error);
    return [];
  }
}

const namesByList = new WeakMap<DeviceContact[], Map<string, string>>();

/** Every tile of a long list asks for a name: the phone book is put in order once. */
export function namesOf(contacts: DeviceContact[]) {
  const known = namesByList.get(contacts);
  if (known) return known;
  const names = new Map<string, string>();
  for (const { msisdn, name } of contacts) if (name && !names.has(msisdn)) names.set(msisdn, name);
  namesByList.set(contacts, names);
  return names;
}
