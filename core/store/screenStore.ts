import { createAction, type UnknownAction } from '@reduxjs/toolkit';

import { financialDocumentReducer } from './financialDocumentsSlice';
import { productsReducer } from './productsSlice';
import type { StoreState } from './storeState';
import { tariffReducer } from './tariffsSlice';
import { userReducer } from './userSlice';

type Slices = Pick<StoreState, 'user' | 'products' | 'tariffs' | 'financialDocuments'>;

/** What a customer chooses on one screen and the next one starts with. */
const choicesOf = ({ user, products, tariffs, financialDocuments }: Slices) => ({
  context: user.context,
  product: products.selectedProduct,
  tariff: tariffs.tariff,
  bill: financialDocuments.selectedBill,
  invoice: financialDocuments.selectedInvoice,
});
type Choices = ReturnType<typeof choicesOf>;

/** Makes the choices of one screen the latest ones. */
export const takeUpChoices = createAction<Choices>('choices/takenUp');

export const withChoices = (
  state: StoreState,
  { context, product, tariff, bill, invoice }: Choices,
): StoreState => ({
  ...state,
  user: { ...state.user, context },
  products: { ...state.products, selectedProduct: product },
  tariffs: { ...state.tariffs, tariff },
  financialDocuments: { ...state.financialDocuments, selectedBill: bill, selectedInvoice: invoice },
});

interface WholeStore {
  getState: () => StoreState;
  dispatch: (action: UnknownAction) => unknown;
  subscribe: (listener: () => void) => () => void;
}

/**
 * The store as one screen sees it. The screen starts with the latest choices and keeps its own, whatever is chosen above
 * it; all else is the store's.
 */
export function createScreenStore<Whole extends WholeStore>(store: Whole) {
  let own = choicesOf(store.getState());
  let view: { of: StoreState; own: Choices; state: StoreState } | undefined;
  const listeners = new Set<() => void>();

  const getState = () => {
    const state = store.getState();
    if (view?.of !== state || view.own !== own) view = { of: state, own, state: withChoices(state, own) };
    return view.state;
  };

  const keep = (action: UnknownAction) => {
    const { user, products, tariffs, financialDocuments } = getState();
    const chosen = choicesOf({
      user: userReducer(user, action),
      products: productsReducer(products, action),
      tariffs: tariffReducer(tariffs, action),
      financialDocuments: financialDocumentReducer(financialDocuments, action),
    });
    const isChoice = (Object.keys(own) as (keyof Choices)[]).some((name) => chosen[name] !== own[name]);
    if (isChoice) own = chosen;
    return isChoice;
  };

  return {
    ...store,
    getState,
    dispatch: ((action: UnknownAction) => {
      const isChoice = keep(action);
      const done = store.dispatch(action);
      // The store tells its listeners only of its own changes, and the latest choice may have been the same.
      if (isChoice) listeners.forEach((listener) => listener());
      return done;
    }) as Whole['dispatch'],
    subscribe: (listener: () => void) => {
      listeners.add(listener);
      const stop = store.subscribe(listener);
      return () => {
        stop();
        listeners.delete(listener);
      };
    },
    /** The screen is in front again: what opens from it starts with its choices. */
    takeUp: () => void store.dispatch(takeUpChoices(own)),
  };
}
