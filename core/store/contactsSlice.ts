/*
 * Holds the contact that was picked last and a counter of picks. An empty number with 0 picks
 * means that none was picked yet.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { StoreState } from './storeState';

interface ContactsState {
  selectedContactMsisdn: string;
  /** How often one was picked: the same one again is a new choice. */
  picks: number;
}

declare module './storeState' {
  interface StoreState {
    contacts: ContactsState;
  }
}

const initialState: ContactsState = { selectedContactMsisdn: '', picks: 0 };

const contactsSlice = createSlice({
  name: 'contacts',
  initialState,
  reducers: {
    setSelectedContactMsisdn: (state, { payload }: PayloadAction<string>) => {
      state.selectedContactMsisdn = payload;
      // Choosing the same number twice moves picks from 1 to 2, so the state changes though the
      // number does not.
      state.picks += 1;
    },
  },
});

export const contactsReducer = contactsSlice.reducer;
export const { setSelectedContactMsisdn } = contactsSlice.actions;

export const selectSelectedContact = (state: StoreState) => state.contacts;
