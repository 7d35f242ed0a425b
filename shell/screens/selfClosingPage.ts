import type { GenericWebViewParams } from './GenericWebView';

/** A page of the contact centre: it says when it is done. */
export const selfClosingPage = (url: string): GenericWebViewParams => ({
  url,
  callbackUrl: '#close',
  closeOnCallback: true,
});
