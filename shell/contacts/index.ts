export type { DeviceContact } from './phoneBook';
export { useContacts } from './useContacts';
export { useEmail } from './useEmail';
