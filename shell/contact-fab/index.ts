export { ContactFab } from './ContactFab';
export { ContactFabUnauthorized } from './lateContactFab';
