/*
 * Files push messages in a bounded inbox and keeps what their handling needs: whom they are for,
 * whom the phone is registered for, and the tapped message that waits. The customer in `userAppId`
 * ties these together: new messages are stamped with it, and the comparisons among the selectors
 * hold it against another login to notice a change of customer. The fields for tapped messages are
 * filled one by one and emptied together by `dropTappedMessages`. Apart from them runs a counter
 * that paces the invitation to allow notifications.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { LoginType } from './authSlice';
import type { StoreState } from './storeState';

const INBOX_LENGTH = 100;

/** The counter values at which the invitation to allow notifications may show. */
export const fibonacciNumbers = [1, 3, 5, 8, 13, 21, 34, 55, 89];
/**
 * Must equal the last item of the list above: the counter wraps here, so a smaller number would
 * leave the last items out of reach.
 */
const LAST_FIBONACCI_VALUE = 89;

export interface InboxNotification {
  messageId: string;
  messageType?: string;
  sentTime?: number;
  data?: Record<string, string>;
  /**
   * Goes false for the whole inbox at once, through `setNotificationAsSeen`.
   */
  isNew: boolean;
  payload: { title?: string; body?: string; icon?: string; image?: string };
  /** Who was signed in when the message was filed. */
  user?: string;
  /** Unix time in seconds. */
  received?: number;
}

/**
 * `typeof null` is 'object' too, so null has to be ruled out by name.
 */
const isRecord = (value: unknown) => typeof value === 'object' && value !== null;

/** For what comes back from the storage. */
export function isInboxNotification(value: unknown): value is InboxNotification {
  // Null or undefined becomes an empty object here and then fails on `messageId` instead of
  // throwing. The default for `data` covers only a missing field: a message without data passes,
  // while one with `{ count: 3 }` does not, because the type promises string values.
  const { messageId, payload, data = {} } = (value ?? {}) as Partial<InboxNotification>;
  return (
    typeof messageId === 'string' &&
    isRecord(payload) &&
    isRecord(data) &&
    Object.values(data).every((text) => typeof text === 'string')
  );
}

/** A tap on a push message, held until it can be published. */
export interface PendingNotificationClickEvent {
  clickSource: 'app-loggedOut' | 'app-loggedIn' | 'inbox';
  notificationTitle: string;
  deeplinkOrUrl?: string;
  contextMsisdn: string;
}

interface NotificationsState {
  /** Newest first. */
  inbox: InboxNotification[];
  permissionEnabled: boolean;
  deviceIdSaved?: string;
  /** Whom new messages are for. */
  userAppId: string;
  /** The customer whose messages the operator sends to this phone. */
  registeredFor: string;
  destinationScreenDeeplink?: string;
  appOpeningNotification?: InboxNotification;
  notificationFibonacciValue: number;
  showFibonacciNotifications: boolean;
  pendingNotification?: InboxNotification;
  pendingNotificationClickEvent?: PendingNotificationClickEvent;
}

declare module './storeState' {
  interface StoreState {
    notifications: NotificationsState;
  }
}

const initialState: NotificationsState = {
  inbox: [],
  permissionEnabled: false,
  userAppId: '',
  registeredFor: '',
  notificationFibonacciValue: 1,
  showFibonacciNotifications: true,
};

/** After an automatic sign-in the login is not known yet: until it is, we assume the same customer as before. */
const isSomebodyElse = (before: string, now: string) => now !== before && now !== LoginType.AUTOMATIC;

const notificationsSlice = createSlice({
  name: 'notifications',
  initialState,
  reducers: {
    addNotification: (state, { payload }: PayloadAction<InboxNotification>) => {
      // A `messageId` that is already filed changes nothing, so a message delivered twice shows
      // once and a seen copy does not turn new again.
      if (state.inbox.some(({ messageId }) => messageId === payload.messageId)) return;
      // `user` and `received` come after the spread and so win over whatever the payload brought.
      // Milliseconds are cut to whole seconds: 1700000000999 becomes 1700000000.
      const filed = { ...payload, user: state.userAppId, received: Math.floor(Date.now() / 1000) };
      // The new message goes in front before the cut, so with 100 held the oldest one falls out
      // and the new one stays.
      state.inbox = [filed, ...state.inbox].slice(0, INBOX_LENGTH);
    },
    removeNotification: (state, { payload }: PayloadAction<string>) => {
      state.inbox = state.inbox.filter(({ messageId }) => messageId !== payload);
    },
    setPermission: (state, { payload }: PayloadAction<boolean>) => {
      state.permissionEnabled = payload;
    },
    setAppOpeningNotification: (state, { payload }: PayloadAction<InboxNotification>) => {
      state.appOpeningNotification = payload;
    },
    setNotificationAsSeen: (state) => {
      state.inbox.forEach((message) => {
        message.isNew = false;
      });
    },
    setUserForUnknown: (state, { payload }: PayloadAction<string>) => {
      state.inbox.forEach((message) => {
        // Fills in only messages that carry no user; one that was filed with a user keeps it,
        // whoever signs in later.
        message.user ??= payload;
      });
    },
    updateUserAppId: (state, { payload }: PayloadAction<string>) => {
      state.userAppId = payload;
    },
    /** A message that one customer has tapped must not open for the next. */
    dropTappedMessages: (state) => {
      // All four go together, as one left behind could still lead the next customer to the
      // message. The inbox itself stays.
      state.appOpeningNotification = undefined;
      state.destinationScreenDeeplink = undefined;
      state.pendingNotification = undefined;
      state.pendingNotificationClickEvent = undefined;
    },
    setRegisteredFor: (state, { payload }: PayloadAction<string>) => {
      state.registeredFor = payload;
    },
    setDeviceIdSaved: (state, { payload }: PayloadAction<string>) => {
      state.deviceIdSaved = payload;
    },
    // Undefined is a valid payload and clears the target.
    setDestinationScreenDeeplink: (state, { payload }: PayloadAction<string | undefined>) => {
      state.destinationScreenDeeplink = payload;
    },
    incrementNotificationFibonacciValue: (state) => {
      // Counts 1 to 89 and round again: 88 % 89 + 1 gives 89, and 89 % 89 + 1 gives 1. The
      // remainder is taken before the addition, so the count restarts at 1 and not at 0, which the
      // list does not contain.
      state.notificationFibonacciValue = (state.notificationFibonacciValue % LAST_FIBONACCI_VALUE) + 1;
    },
    setShowFibonacciNotifications: (state, { payload }: PayloadAction<boolean>) => {
      state.showFibonacciNotifications = payload;
    },
    setPendingNotification: (state, { payload }: PayloadAction<InboxNotification>) => {
      state.pendingNotification = payload;
    },
    clearPendingNotification: (state) => {
      state.pendingNotification = undefined;
    },
    setPendingNotificationClickEvent: (state, { payload }: PayloadAction<PendingNotificationClickEvent>) => {
      state.pendingNotificationClickEvent = payload;
    },
    clearPendingNotificationClickEvent: (state) => {
      state.pendingNotificationClickEvent = undefined;
    },
  },
});

export const notificationReducer = notificationsSlice.reducer;
export const {
  addNotification,
  removeNotification,
  setPermission,
  setAppOpeningNotification,
  setNotificationAsSeen,
  setUserForUnknown,
  updateUserAppId,
  dropTappedMessages,
  setRegisteredFor,
  setDeviceIdSaved,
  setDestinationScreenDeeplink,
  incrementNotificationFibonacciValue,
  setShowFibonacciNotifications,
  setPendingNotification,
  clearPendingNotification,
  setPendingNotificationClickEvent,
  clearPendingNotificationClickEvent,
} = notificationsSlice.actions;

export const notificationInbox = (state: StoreState) => state.notifications.inbox;
export const userAppId = (state: StoreState) => state.notifications.userAppId;
/** Whether this is another customer than the last one on this phone. */
export const isNextCustomer = (state: StoreState, now: string) =>
  userAppId(state) !== '' && isSomebodyElse(userAppId(state), now);
/**
 * True when the phone is registered for someone other than the present user, so '' against a known
 * login counts as another. While the user is still `LoginType.AUTOMATIC` the answer is false.
 */
export const selectIsRegisteredForAnother = ({ notifications }: StoreState) =>
  isSomebodyElse(notifications.registeredFor, notifications.userAppId);
export const isPermissionEnabled = (state: StoreState) => state.notifications.permissionEnabled;
export const selectDestinationScreenDeeplink = (state: StoreState) =>
  state.notifications.destinationScreenDeeplink;
export const selectAppOpeningNotification = (state: StoreState) => state.notifications.appOpeningNotification;
export const selectPendingNotification = (state: StoreState) => state.notifications.pendingNotification;
export const selectPendingNotificationClickEvent = (state: StoreState) =>
  state.notifications.pendingNotificationClickEvent;
