/** The app's sign on a square of 32. */
export const signPath =
  'M7 12a2.5 2.5 0 0 1 5 0v6a2.5 2.5 0 0 1-5 0zM13.5 5.5a2.5 2.5 0 0 1 5 0V18a2.5 2.5 0 0 1-5 0zM20 9a2.5 2.5 0 0 1 5 0v9a2.5 2.5 0 0 1-5 0zM3 23h26a11 6 0 0 1-26 0z';
/** The sign of the pay-TV app on a square of 32. */
export const tvSignPath = 'M4 4h24v24H4zM12 10v12l10-6z';
