/*
 * Puts the separate page groups together under the addresses where the app looks for them. Several
 * groups hang under more than one path: the chat answers at three and the contact form at two,
 * with the same handlers and the same stored messages behind each. The website pages are mounted
 * at the root and come last, after the more specific paths.
 */
import { Hono } from 'hono';
import { html } from 'hono/html';

import type { Env } from '../context';
import { chatPage, formPage, inboxPage } from './contact';
import { documentPages, websitePages } from './information';
import { page } from './layout';
import { paymentPage, returnAddress } from './payment';
import { topUpPage } from './topUp';

/**
 * Made once and mounted twice below, so both addresses show the same form.
 */
const contactForm = formPage('Formularz kontaktowy', 'W czym możemy pomóc?');
const refundForm = formPage('Zwrot środków', 'Na jaki rachunek zwrócić środki?');

/** The web pages that the app opens. The paths outside /operator are those of the app's settings. */
export const pages = new Hono<Env>()
  .route('/operator/pages', paymentPage)
  .route('/operator/pages', documentPages)
  .route('/operator/pages/contact/chat', chatPage)
  .route('/operator/pages/contact/contact_form', contactForm)
  .route('/operator/pages/contact/refund', refundForm)
  .route('/operator/pages/contact/inbox', inboxPage)
  .route('/widget/webview/tarvik/', chatPage)
  .route('/widget/webview/ssotarvik/', chatPage)
  .route('/tarvik-form/', contactForm)
  .route('/tarvik-refund/', refundForm)
  .route('/tarvik-reviews/', formPage('Twoja opinia', 'Co możemy poprawić?'))
  .route('/top-up', topUpPage)
  .get(returnAddress, (c) => page(c, 'Gotowe', html`<p>Możesz wrócić do aplikacji.</p>`))
  .route('/', websitePages);
