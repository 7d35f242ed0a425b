/*
 * Keeps the state of the two quick logins, PIN and biometrics, and moves their credentials in and
 * out of the secure store. Thunks do the storing, and the extra reducers then set the flags from
 * the outcome. The credentials of a session wait in ssoFormCredentials until a PIN is confirmed,
 * and then go to the store together with it. Credentials behind biometrics lie under an alias kept
 * here, which is needed to read or delete them. Logout drops the session's credentials and the
 * temporary PIN but leaves the flags of what is saved.
 */
import { createAsyncThunk, createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { logout, type SSOLoginSubtype } from './authSlice';
import {
  deleteCredentialsFromBiometricStore,
  deleteCredentialsFromStore,
  deletePinFromStore,
  isCustomerCode,
  saveCredentialsToBiometricStore,
  saveCredentialsToStore,
  savePinToStore,
  type SsoFormCredentials,
} from './secureCredentials';
import type { StoreState } from './storeState';

/** The device's way to know its owner. */
export const BiometricsAuthenticationEnum = {
  FINGERPRINT: 'FINGERPRINT',
  TOUCH_ID: 'TOUCH_ID',
  FACE_ID: 'FACE_ID',
} as const;
/**
 * The type has the name of the object and is the union of its values, so one import serves both.
 */
export type BiometricsAuthenticationEnum =
  (typeof BiometricsAuthenticationEnum)[keyof typeof BiometricsAuthenticationEnum];

/** How the last step of the secure store ended. */
export const BiometricsAuthenticationStateType = {
  FULFILLED: 'FULFILLED',
  CANCELED: 'CANCELED',
  ERROR: 'ERROR',
} as const;
export type BiometricsAuthenticationStateType =
  (typeof BiometricsAuthenticationStateType)[keyof typeof BiometricsAuthenticationStateType];

/** The login counts at which the invitation to set up biometrics may show. */
export const biometricsFibonacciNumbers = [7, 11, 18, 23, 29, 37, 45, 60];
/**
 * The last of the numbers above; the counter starts over after it, so the two must change
 * together.
 */
const LAST_FIBONACCI_VALUE = 60;

interface BiometricsState {
  userCredentialsSaved: boolean;
  userCredentialsSavedBiometrics: boolean;
  biometricsDisabled: boolean;
  biometricsPinSaved: boolean;
  biometricsSetupCompleted: boolean;
  /** Counts account logins. */
  biometricsFibonacciValue: number;
  showFibonacciBiometrics: boolean;
  wasManuallyDisabled: boolean;
  /** Null: the device has no strong method. */
  biometricsAuthenticationOption?: BiometricsAuthenticationEnum | null;
  /** The PIN of a set-up's first step, until it is confirmed. */
  biometricsApplicationTemporaryPin?: string;
  /**
   * The credentials of the present session; without them no PIN can be saved. Logout removes them.
   */
  ssoFormCredentials?: SsoFormCredentials;
  /**
   * Where the credentials behind biometrics lie; undefined before the first set-up and after a
   * deletion, even one that failed.
   */
  secureStoreAlias?: string;
  biometricsAuthenticationState?: BiometricsAuthenticationStateType;
  firstBiometricLoginSubtype?: SSOLoginSubtype;
  /** The business whose customer code the biometrics open. Nobody can look there without its finger. */
  biometricsOpenCodeOf?: string;
}

declare module './storeState' {
  interface StoreState {
    biometrics: BiometricsState;
  }
}

const initialState: BiometricsState = {
  userCredentialsSaved: false,
  userCredentialsSavedBiometrics: false,
  biometricsDisabled: false,
  biometricsPinSaved: false,
  biometricsSetupCompleted: false,
  biometricsFibonacciValue: 1,
  showFibonacciBiometrics: true,
  wasManuallyDisabled: false,
};

type ThunkConfig = { state: StoreState; rejectValue: 'ERROR' };

/** Saves a confirmed PIN. It opens the account of the present session, whose credentials are written first. */
export const saveApplicationPin = createAsyncThunk<void, string, ThunkConfig>(
  'biometrics/saveApplicationPin',
  async (pin, { getState }) => {
    const { ssoFormCredentials } = getState().biometrics;
    // Thrown before the deletion below, so a call without a session leaves an earlier PIN as it
    // was.
    if (!ssoFormCredentials) throw new Error('There are no credentials for this PIN to open');
    // If it ends half-way, the last customer's PIN must not open this account.
    await deletePinFromStore();
    await saveCredentialsToStore(ssoFormCredentials);
    // Comes last, so that a PIN in the store has its credentials beside it: if the write above
    // fails, this line is not reached and there is no PIN.
    await savePinToStore(pin);
  },
);

/** The password goes with its PIN. */
export const deleteApplicationPin = createAsyncThunk('biometrics/deleteApplicationPin', async () => {
  await deleteCredentialsFromStore();
  await deletePinFromStore();
});

export const saveUserCredentials = createAsyncThunk(
  'biometrics/saveUserCredentials',
  (credentials: SsoFormCredentials) => saveCredentialsToStore(credentials),
);

/** Fulfils with the alias under which the credentials lie; each set-up has a new one. */
export const saveUserCredentialsBiometrics = createAsyncThunk<string, SsoFormCredentials, ThunkConfig>(
  'biometrics/saveUserCredentialsBiometrics',
  async (credentials, { rejectWithValue }) => {
    const alias = String(Date.now());
    try {
      await saveCredentialsToBiometricStore(JSON.stringify(credentials), alias);
      return alias;
    } catch (error) {
      console.warn('Saving credentials behind biometrics failed:', error);
      // Rejects with a plain value, so the rejected case of the slice runs and the caller finds
      // 'ERROR' as payload instead of an exception.
      return rejectWithValue('ERROR');
    }
  },
);

export const deleteUserCredentialsBiometrics = createAsyncThunk<void, void, ThunkConfig>(
  'biometrics/deleteUserCredentialsBiometrics',
  async (_none, { getState }) => {
    const alias = getState().biometrics.secureStoreAlias;
    // Without an alias there is nothing to delete, and the thunk still fulfils, so the flags are
    // reset all the same.
    if (alias) await deleteCredentialsFromBiometricStore(alias);
  },
);

/** The operator no longer takes them. The customer has declined nothing, and is offered a quicker way again. */
export const forgetOutdatedCredentials = createAsyncThunk<void, void, ThunkConfig>(
  'biometrics/forgetOutdatedCredentials',
  async (_none, { dispatch }) => {
    // A dispatched thunk resolves even when it was rejected, so the PIN's deletion is tried also
    // if this one fails. Both end before the outer thunk fulfils, which lets its own case
    // overwrite the flags they set.
    await dispatch(deleteUserCredentialsBiometrics());
    await dispatch(deleteApplicationPin());
  },
);

/**
 * Shared by the rejected cases of saving and of deleting a PIN. It touches nothing but the
 * outcome: a temporary PIN, for one, stays for another attempt.
 */
const failed = (state: BiometricsState) => {
  state.biometricsAuthenticationState = BiometricsAuthenticationStateType.ERROR;
};

/**
 * Runs for a deletion that succeeded and for one that failed, so the state has biometrics switched
 * off in either case. It records this as the customer's own choice in wasManuallyDisabled;
 * forgetOutdatedCredentials takes that back afterwards.
 */
const biometricCredentialsDeleted = (state: BiometricsState) => {
  state.secureStoreAlias = undefined;
  state.biometricsOpenCodeOf = undefined;
  state.userCredentialsSavedBiometrics = false;
  state.biometricsAuthenticationState = undefined;
  state.biometricsDisabled = true;
  state.biometricsSetupCompleted = false;
  state.wasManuallyDisabled = true;
};

const biometricsSlice = createSlice({
  name: 'biometrics',
  initialState,
  reducers: {
    incrementBiometricsFibonacciValue: (state) => {
      // Runs from 1 to 60 and round again: 59 gives 59 % 60 + 1 = 60, and 60 gives 0 + 1 = 1.
      state.biometricsFibonacciValue = (state.biometricsFibonacciValue % LAST_FIBONACCI_VALUE) + 1;
    },
    setShowFibonacciBiometrics: (state, { payload }: PayloadAction<boolean>) => {
      state.showFibonacciBiometrics = payload;
    },
    setBiometricsDeletionStatus: (state, { payload }: PayloadAction<boolean>) => {
      state.wasManuallyDisabled = payload;
    },
    biometricsAuthenticationOption: (
      state,
      { payload }: PayloadAction<{ option: BiometricsAuthenticationEnum | null }>,
    ) => {
      state.biometricsAuthenticationOption = payload.option;
    },
    saveTemporaryApplicationPin: (state, { payload }: PayloadAction<{ pin: string }>) => {
      state.biometricsApplicationTemporaryPin = payload.pin;
    },
    clearTemporaryApplicationPin: (state) => {
      state.biometricsApplicationTemporaryPin = undefined;
    },
    // Only sets the flag. Saved credentials and their alias stay, unlike after
    // deleteUserCredentialsBiometrics.
    disableBiometrics: (state) => {
      state.biometricsDisabled = true;
    },
    completeBiometricsSetup: (state) => {
      state.biometricsSetupCompleted = true;
    },
    saveSsoFormCredentials: (state, { payload }: PayloadAction<SsoFormCredentials>) => {
      state.ssoFormCredentials = payload;
    },
    savePinSaved: (state) => {
      state.biometricsPinSaved = true;
    },
    setFirstBiometricLoginSubtype: (state, { payload }: PayloadAction<SSOLoginSubtype | undefined>) => {
      state.firstBiometricLoginSubtype = payload;
    },
    resetBiometricsState: (state) => {
      state.biometricsAuthenticationState = undefined;
      state.wasManuallyDisabled = false;
    },
  },
  extraReducers: (builder) =>
    builder
      .addCase(logout, (state) => {
        // The credentials end with their session, so a PIN set later cannot be tied to them.
        state.ssoFormCredentials = undefined;
        state.biometricsApplicationTemporaryPin = undefined;
      })
      .addCase(saveApplicationPin.fulfilled, (state) => {
        state.biometricsApplicationTemporaryPin = undefined;
        state.biometricsAuthenticationState = BiometricsAuthenticationStateType.FULFILLED;
        state.userCredentialsSaved = true;
        state.biometricsPinSaved = true;
      })
      .addCase(saveApplicationPin.rejected, failed)
      .addCase(deleteApplicationPin.fulfilled, (state) => {
        state.biometricsApplicationTemporaryPin = undefined;
        state.biometricsAuthenticationState = undefined;
        state.biometricsPinSaved = false;
        // The thunk deletes the credentials along with the PIN, so both flags fall together.
        state.userCredentialsSaved = false;
        state.biometricsSetupCompleted = false;
      })
      .addCase(deleteApplicationPin.rejected, failed)
      .addCase(forgetOutdatedCredentials.fulfilled, (state) => {
        // Undoes the two flags that the biometric deletion inside this thunk has just set to true;
        // otherwise the customer would count as having declined.
        state.biometricsDisabled = false;
        state.wasManuallyDisabled = false;
      })
      .addCase(saveUserCredentials.fulfilled, (state) => {
        state.userCredentialsSaved = true;
        state.biometricsAuthenticationState = undefined;
      })
      .addCase(saveUserCredentials.rejected, failed)
      .addCase(saveUserCredentialsBiometrics.fulfilled, (state, { payload, meta }) => {
        // meta.arg holds the credentials the thunk was called with. Another kind of login clears
        // the field, so a business from an earlier set-up does not stay behind.
        state.biometricsOpenCodeOf = isCustomerCode(meta.arg) ? meta.arg.username : undefined;
        state.userCredentialsSavedBiometrics = true;
        state.secureStoreAlias = payload;
        state.biometricsAuthenticationState = BiometricsAuthenticationStateType.FULFILLED;
        state.biometricsDisabled = false;
      })
      .addCase(saveUserCredentialsBiometrics.rejected, failed)
      .addCase(deleteUserCredentialsBiometrics.fulfilled, biometricCredentialsDeleted)
      .addCase(deleteUserCredentialsBiometrics.rejected, biometricCredentialsDeleted),
});

export const biometricsReducer = biometricsSlice.reducer;
export const {
  incrementBiometricsFibonacciValue,
  setShowFibonacciBiometrics,
  setBiometricsDeletionStatus,
  biometricsAuthenticationOption,
  saveTemporaryApplicationPin,
  clearTemporaryApplicationPin,
  disableBiometrics,
  completeBiometricsSetup,
  saveSsoFormCredentials,
  savePinSaved,
  setFirstBiometricLoginSubtype,
  resetBiometricsState,
} = biometricsSlice.actions;

export const selectBiometricsAuthenticationState = (state: StoreState) =>
  state.biometrics.biometricsAuthenticationState;
export const selectBiometricsOption = (state: StoreState) => state.biometrics.biometricsAuthenticationOption;
export const selectBiometricsAlias = (state: StoreState) => state.biometrics.secureStoreAlias;
export const selectUserCredentialsSavedBiometrics = (state: StoreState) =>
  state.biometrics.userCredentialsSavedBiometrics;
export const selectPinCredentialsSaved = (state: StoreState) => state.biometrics.biometricsPinSaved;
/**
 * True after disableBiometrics and after a deletion; disableBiometrics alone does not set the flag
 * that selectWasManuallyDisabled reads.
 */
export const selectBiometricsDisabledByUser = (state: StoreState) => state.biometrics.biometricsDisabled;
export const selectTemporaryApplicationPin = (state: StoreState) =>
  state.biometrics.biometricsApplicationTemporaryPin;
export const selectSsoFormCredentials = (state: StoreState) => state.biometrics.ssoFormCredentials;
export const selectWasManuallyDisabled = (state: StoreState) => state.biometrics.wasManuallyDisabled;
export const selectBiometricsOpenCodeOf = (state: StoreState) => state.biometrics.biometricsOpenCodeOf;
export const selectFirstBiometricLoginSubtype = (state: StoreState) =>
  state.biometrics.firstBiometricLoginSubtype;
