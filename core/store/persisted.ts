import type { Reducer } from '@reduxjs/toolkit';
import { getStoredState, persistReducer, type PersistConfig } from 'redux-persist';

import { storage } from '@/platform/storage';

import { withoutNulls } from '../api/client/withoutNulls';

/**
 * Whose a field is, and so what the next customer finds of it. Sessions end with a closed app, which clears nothing that
 * is stored: what one customer types, taps or decides on the way must not show up for the next, and stays in memory.
 */
export type Owner =
  /** Not stored. It ends with the app; what must not outlive the session, either, ends with `logout`. */
  | 'memory'
  /** The phone's: whoever comes next finds it as it is. */
  | 'phone'
  /** Bears the login or the number of its customer, and is shown to nobody else. */
  | 'named';

export interface Entry<State> {
  /** The entry's name in the storage. */
  key: string;
  fields: { [Field in keyof State]-?: Owner };
  /** 1: a stored record replaces the initial one. 2: it is merged into it, field by field. */
  mergeLevels?: 1 | 2;
  /** Checks the shape of a stored record on which screens rely; in a list, that of each item. */
  knows?: { [Field in keyof State]?: (record: unknown) => boolean };
}

const kind = (value: unknown) => (Array.isArray(value) ? 'list' : typeof value);

/** Whether a stored value can take the place of the one that the slice holds. */
function fits(value: unknown, held: unknown): boolean {
  if (held === undefined || held === null) return true;
  if (kind(value) !== kind(held)) return false;
  if (kind(held) !== 'object') return true;
  const fields = value as Record<string, unknown>;
  return Object.entries(held).every(([name, inner]) => fits(fields[name], inner));
}

const isStored = <State>({ fields }: Entry<State>, name: keyof State) =>
  fields[name] === 'phone' || fields[name] === 'named';

/** Lays the stored fields over the slice's own, without those that its reducer or a screen could not work with. */
function restore<State extends object>(stored: object, current: State, entry: Entry<State>): State {
  const fields = Object.entries(withoutNulls(stored) as object).flatMap(
    ([field, value]: [string, unknown]) => {
      const name = field as keyof State & string;
      if (!isStored(entry, name)) return [];
      const held: unknown = current[name];
      const joined: unknown =
        entry.mergeLevels === 2 && kind(held) === 'object' && kind(value) === 'object'
          ? { ...(held as object), ...(value as object) }
          : value;
      const isKnown = entry.knows?.[name] ?? (() => true);
      if (!fits(joined, held)) return [];
      if (Array.isArray(joined)) return [[name, joined.filter(isKnown)]];
      return isKnown(joined) ? [[name, joined]] : [];
    },
  );
  return { ...current, ...Object.fromEntries(fields) } as State;
}

/** A full or refused storage stops nobody: the entry keeps what it held, and the next change tries again. */
function patientStorage() {
  let refused = false;
  return {
    ...storage,
    getItem: (name: string) =>
      storage.getItem(name).catch((error: unknown) => {
        refused = true;
        throw error;
      }),
    setItem: async (name: string, value: string) => {
      // What could not be fetched may well be whole: initial values must not take its place.
      if (refused) return;
      await storage.setItem(name, value).catch(() => console.warn(`"${name}" could not be stored`));
    },
  };
}

/** Stores what a slice holds in an entry of its own, and restores it at the start. */
export function persisted<State extends object>(
  reducer: Reducer<State>,
  entry: Entry<State>,
): Reducer<State> {
  const config: PersistConfig<State> = {
    key: entry.key,
    storage: patientStorage(),
    whitelist: Object.keys(entry.fields).filter((name) => isStored(entry, name as keyof State)),
    // The library would give up after five seconds, and then write initial values over the stored ones.
    timeout: 0,
    getStoredState: (own) =>
      getStoredState(own).catch(() => {
        console.warn(`The stored "${entry.key}" cannot be read: the app starts without it`);
        return undefined;
      }) as ReturnType<NonNullable<PersistConfig<State>['getStoredState']>>,
    stateReconciler: (stored: object, _before, current) => restore(stored, current, entry),
  };
  // The type hides the field that the library adds to the state.
  return persistReducer(config, reducer) as unknown as Reducer<State>;
}
