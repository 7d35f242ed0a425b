/*
 * Serves the public top-up form, takes what it posts and thanks the customer afterwards. The form
 * and its handler share one path: a good post books the top-up and redirects to the thank-you
 * page, while a bad one goes back to the form with the problem flagged in the query. No session is
 * consulted; the typed number alone decides which prepaid number in the journey's world gets the
 * money.
 */
import { Hono } from 'hono';
import { csrf } from 'hono/csrf';
import { html } from 'hono/html';

import { zloty } from '../books/payments';
import { findPrepaid, topUp } from '../books/topUps';
import { readForm, type Env } from '../context';
import { apiNumber } from '../ownership';
import { page } from './layout';

/**
 * Both the radio buttons and the check on a posted amount read this list, so a new amount needs
 * adding only here. The second one, 25, is preselected.
 */
const amounts = [10, 25, 50, 100];

/** The top-up site: prepaid numbers are topped up here, with or without the app. */
export const topUpPage = new Hono<Env>()
  .use(csrf())
  .get('/doladowanie', (c) => {
    // These come from the address, which is how a refused post gets its number back into the
    // field.
    const { phone = '', email = '', problem } = c.req.query();
    return page(
      c,
      'Doładuj telefon',
      html`${problem ? html`<p role="alert">Nie możemy doładować tego numeru. Sprawdź go i spróbuj ponownie.</p>` : ''}
        <form method="post">
          <label for="phone">Numer telefonu</label>
          <input id="phone" name="phone" type="tel" autocomplete="tel-national" required value="${phone}" />
          <label for="email">Adres e-mail na potwierdzenie</label>
          <input id="email" name="email" type="email" autocomplete="email" value="${email}" />
          <fieldset>
            <legend>Kwota</legend>
            ${amounts.map(
              (amount, i) =>
                html`<label
                  ><input type="radio" name="amount" value="${amount}" ${i === 1 ? 'checked' : ''} />
                  ${zloty(amount)}</label
                >`,
            )}
          </fieldset>
          <button>Doładuj</button>
        </form>`,
    );
  })
  .post('/doladowanie', async (c) => {
    const form = await readForm(c);
    const phone = typeof form['phone'] === 'string' ? form['phone'] : '';
    const prepaid = findPrepaid(c.var.world, apiNumber(phone));
    // A missing amount becomes NaN and an empty one 0; neither is in the list, so both are refused
    // below like a made-up 30.
    const amount = Number(form['amount']);
    // The relative "?…" address keeps the path, and 303 makes the browser fetch it with GET, so
    // reloading does not post again.
    if (!prepaid || !amounts.includes(amount))
      return c.redirect(`?${new URLSearchParams({ phone, problem: '1' }).toString()}`, 303);
    topUp(c.var.world, prepaid, amount);
    return c.redirect('/top-up/powrot?utm_source=tarvik&utm_medium=app', 303);
  })
  .get('/powrot', (c) =>
    page(c, 'Dziękujemy', html`<p>Doładowanie jest już na koncie. Możesz wrócić do aplikacji.</p>`),
  );
