/** How long most answers count as fresh, in ms. */
export const DEFAULT_API_STALE_TIME = 300_000;
/** The same for answers that rarely change. */
export const LONG_API_STALE_TIME = 900_000;
/** Retries of the device registration, which must get through some day. */
export const TRY_REPEAT_ADD_DEVICE = 300;
