import type { ClientAccount } from '@/core/api';
import type { AuthorizationServiceType } from '@/core/store';

/** What the tiles of the dashboard ask of the screen around them. Their identity holds as long as the screen. */
export interface TileActions {
  /** The name in the phone book. */
  getContactName: (msisdn: string) => string | undefined;
  openNumber: (msisdn: string) => void;
  openPayments: (account: ClientAccount) => void;
  topUp: (msisdn: string) => void;
  /** Lets the customer prove that a number or an agreement is theirs. */
  connect: (id: string, type: AuthorizationServiceType) => void;
}
