export type { DeviceContact } from './phoneBook';
export { useContacts } from './useContacts';
