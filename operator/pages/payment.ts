/*
 * Plays the payment operator: one pair of routes pays a transaction, the other adds a card. The
 * GET shows what is to be decided, and the POST records the button that was pressed and sends the
 * customer to returnAddress. That address carries no result; the outcome is kept in the world, on
 * the transaction or the card process.
 */
import { Hono } from 'hono';
import { csrf } from 'hono/csrf';
import { html } from 'hono/html';

import { settle, total, zloty } from '../books/payments';
import { readForm, type Env } from '../context';
import type { CardProcess } from '../records/world';
import { later } from '../world/orders';
import { page } from './layout';

/** Where the payment operator sends the customer back; the app watches for this address. */
export const returnAddress = '/api/web/v1/payment/transaction';

/**
 * Acceptance replaces any card the number had, with a new payment hash each time. Refusal changes
 * the status and leaves the earlier card in place.
 */
function finishCard(process: CardProcess, isAccepted: boolean) {
  process.status = isAccepted ? 'success' : 'error';
  if (isAccepted)
    process.subscription.card = {
      cardNumberMask: '4242',
      paymentHash: crypto.randomUUID(),
      operatorId: process.operatorId,
    };
}

/** The payment operator's page. */
export const paymentPage = new Hono<Env>()
  .use(csrf())
  .get('/payment/:id', (c) => {
    const transaction = c.var.world.transactions.get(c.req.param('id'));
    // An answered transaction is treated like an unknown one, so going back to the page does not
    // offer the payment again.
    if (!transaction || transaction.isAnswered)
      return page(c, 'Tej płatności już nie ma', html`<p>Wróć do aplikacji i zacznij od nowa.</p>`, 404);
    // The commission has a row when it is above zero, and the button shows the total of the
    // transaction.
    return page(
      c,
      'Płatność',
      html`<dl>
          ${transaction.items.map(
            ({ billAccountCode, amount }) =>
              html`<dt>Konto ${billAccountCode}</dt>
                <dd>${zloty(amount)}</dd>`,
          )}
          ${
            transaction.commission > 0
              ? html`<dt>Prowizja</dt>
                  <dd>${zloty(transaction.commission)}</dd>`
              : ''
          }
        </dl>
        <form method="post">
          <button name="result" value="success">Zapłać ${zloty(total(transaction))}</button>
          <button name="result" value="error" class="quiet">Odrzuć płatność</button>
        </form>`,
    );
  })
  .post('/payment/:id', async (c) => {
    const transaction = c.var.world.transactions.get(c.req.param('id'));
    const { result } = await readForm(c);
    // Anything but "success" counts as a refusal, also a form that came without a result.
    if (transaction) settle(c.var.world, transaction, result === 'success' ? 'success' : 'error');
    return c.redirect(returnAddress, 303);
  })
  .get('/card/:id', (c) =>
    page(
      c,
      'Dodaj kartę',
      html`<p>Pobierzemy i od razu zwrócimy 1 zł, aby sprawdzić kartę.</p>
        <form method="post">
          <button name="result" value="success">Dodaj kartę •••• 4242</button>
          <button name="result" value="error" class="quiet">Anuluj</button>
        </form>`,
    ),
  )
  .post('/card/:id', async (c) => {
    const process = c.var.world.cardProcesses.get(c.req.param('id'));
    const { result } = await readForm(c);
    // Marked as answered before the work is handed to later, so a second press in the meantime
    // cannot schedule another outcome.
    if (process && !process.isAnswered) {
      process.isAnswered = true;
      later(c.var.world, () => finishCard(process, result === 'success'));
    }
    // The redirect is the same for an unknown or already answered process, and it does not wait
    // for finishCard.
    return c.redirect(returnAddress, 303);
  });
