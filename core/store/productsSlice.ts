/*
 * Hands the selected product from one screen to another and collects display names by product
 * type, which a change of login empties from outside this slice.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { Handed } from './handedRecords';
import type { StoreState } from './storeState';

interface ProductsState {
  /** By product type. */
  displayNameMap: Record<string, string>;
  selectedProduct?: Handed<'product'>;
}

declare module './storeState' {
  interface StoreState {
    products: ProductsState;
  }
}

const initialState: ProductsState = { displayNameMap: {} };

const productsSlice = createSlice({
  name: 'products',
  initialState,
  reducers: {
    selectProduct: (state, { payload }: PayloadAction<Handed<'product'>>) => ({
      ...state,
      selectedProduct: payload,
    }),
    // Merges instead of replacing: a type that is missing, undefined or '' in the payload keeps
    // its earlier name. With { internet: 'Internet' } held, { internet: '', tv: 'TV' } leaves both
    // names in the map.
    updateDisplayNames: (state, { payload }: PayloadAction<Record<string, string | undefined>>) => {
      for (const [type, name] of Object.entries(payload)) {
        if (name) state.displayNameMap[type] = name;
      }
    },
  },
});

export const productsReducer = productsSlice.reducer;
export const { selectProduct, updateDisplayNames } = productsSlice.actions;

export const selectSelectedProduct = (state: StoreState) => state.products.selectedProduct;
export const selectDisplayNameMap = (state: StoreState) => state.products.displayNameMap;
