import { useLeadContactTypesQuery } from './api';

/** How customer care can be reached about an offer. */
export function useLeadContact(leadId: string) {
  const { data, isLoading } = useLeadContactTypesQuery(leadId);
  const options = data?.options ?? [];
  return {
    showContactType: (channel: string) => options.find(({ id }) => id === channel),
    hasAnyContactType: options.length > 0,
    isLoading,
  };
}
