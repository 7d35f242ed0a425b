import { configureStore } from '@reduxjs/toolkit';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { FLUSH, PAUSE, PERSIST, persistStore, PURGE, REGISTER, REHYDRATE } from 'redux-persist';

import { createReducers } from './rootReducer';
import type { StoreState } from './storeState';

export const { rootState, rootReducer, appReducer } = createReducers();

/** A store that lives in memory; `persistStore` ties it to the storage. */
export const createStore = (preloadedState?: Partial<StoreState>, reducer = createReducers().appReducer) =>
  configureStore({
    reducer,
    preloadedState: preloadedState as StoreState | undefined,
    middleware: (getDefault) =>
      getDefault({
        // A busy machine is slow, not wrong.
        immutableCheck: { warnAfter: 1_000 },
        serializableCheck: {
          ignoredActions: [FLUSH, REHYDRATE, PAUSE, PERSIST, PURGE, REGISTER],
          warnAfter: 1_000,
        },
      }),
    // The developer tools would show tokens and passwords to every extension.
    devTools: process.env.NODE_ENV !== 'production',
  });

export const store = createStore(undefined, appReducer);
export const persistor = persistStore(store);

export type AppDispatch = typeof store.dispatch;

export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
export const useAppSelector = useSelector.withTypes<StoreState>();
/** The store as the screen sees it: with the screen's own choices. */
export const useAppStore = useStore.withTypes<typeof store>();
