import type { UnknownAction } from '@reduxjs/toolkit';

import { logout, updateLoggedID } from './authSlice';
import { storedEntries } from './storedEntries';
import type { StoreState } from './storeState';

/** What an action puts back to its initial state, before the slices see it. */
export interface ResetRule {
  type: string;
  check: (state: StoreState, action: UnknownAction) => boolean;
  /** "exclude": all but the listed objects; "include": only these. */
  objectListStrategy: 'exclude' | 'include';
  /** Store keys, or deeper keys joined by ".". */
  objects: string[];
}

export const resetRules: ResetRule[] = [
  {
    type: logout.type,
    check: () => true,
    objectListStrategy: 'exclude',
    objects: [...Object.keys(storedEntries), 'products'],
  },
  {
    type: updateLoggedID.type,
    check: ({ auth }, action) => {
      const changed = auth.loggedID !== '' && auth.loggedID !== action.payload;
      if (changed) console.info('Restart state after login change. ');
      return changed;
    },
    objectListStrategy: 'include',
    objects: ['products'],
  },
];
