import { useQuery } from '@tanstack/react-query';
import { useCallback } from 'react';

import { cleanUpMsisdn } from '@/core/format';
import { openAppSettings } from '@/platform/appLinks';
import { getContactsPermission } from '@/platform/contacts';

import { fetchContacts, namesOf, type DeviceContact } from './phoneBook';

const none: DeviceContact[] = [];

/** The phone book, read once until the customer signs out. Empty while it loads or may not be read. */
export function useContacts() {
  const { data: contacts = none, refetch } = useQuery({
    queryKey: ['phone-book'],
    queryFn: fetchContacts,
    staleTime: Infinity,
    gcTime: Infinity,
    // The customer may have allowed it in the system's settings meanwhile.
    refetchOnWindowFocus: ({ state }) => (state.data?.length ? false : 'always'),
  });
  const getContactName = useCallback(
    (msisdn?: string | null) => namesOf(contacts).get(cleanUpMsisdn(msisdn)),
    [contacts],
  );

  return {
    contacts,
    refetch,
    contactPermissionStatus: getContactsPermission,
    getContactName,
    setAccessToContacts: openAppSettings,
  };
}
