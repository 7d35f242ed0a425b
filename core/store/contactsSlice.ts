import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { StoreState } from './storeState';

interface ContactsState {
  selectedContactMsisdn: string;
}

declare module './storeState' {
  interface StoreState {
    contacts: ContactsState;
  }
}

const initialState: ContactsState = { selectedContactMsisdn: '' };

const contactsSlice = createSlice({
  name: 'contacts',
  initialState,
  reducers: {
    setSelectedContactMsisdn: (state, { payload }: PayloadAction<string>) => {
      state.selectedContactMsisdn = payload;
    },
  },
});

export const contactsReducer = contactsSlice.reducer;
export const { setSelectedContactMsisdn } = contactsSlice.actions;

export const selectSelectedContact = (state: StoreState) => state.contacts.selectedContactMsisdn;
