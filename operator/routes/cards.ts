/*
 * Reads, registers and removes the payment card kept on a subscription. Registering and removing
 * both pass through start, which stores a process under a fresh id in the world's cardProcesses
 * map; the status route finds it again by that id. Removal is completed by the callback given to
 * later, which marks the process as successful and clears the card.
 */
import { Hono, type Context } from 'hono';

import { filled, pageUrl, readJson, signedIn, type Env } from '../context';
import { changeableNumber, ownNumber } from '../ownership';
import type { CardProcess } from '../records/world';
import { refuse } from '../refuse';
import { later } from '../world/orders';

function start(c: Context<Env>, process: CardProcess) {
  const processId = crypto.randomUUID();
  // The map holds the object itself, so a status set on it afterwards is what the status route
  // reports.
  c.var.world.cardProcesses.set(processId, process);
  return { processId, url: pageUrl(c, `card/${processId}`) };
}

/** The payment card that a prepaid number is charged with. */
export const cards = new Hono<Env>()
  .get('/v1/payment/consent/:operatorId', signedIn, (c) =>
    c.json({
      consents: [
        {
          id: 'card_terms',
          type: 'regulation',
          title: 'Regulamin płatności kartą',
          content: 'Akceptuję regulamin operatora płatności.',
          required: true,
          documents: [{ name: 'Regulamin', url: pageUrl(c, 'documents/regulamin') }],
        },
      ],
    }),
  )
  .get('/v1/payment/reference', signedIn, (c) =>
    c.json({ paymentReference: ownNumber(c, c.req.query('subscription')).subscription.card ?? null }),
  )
  .post('/v1/payment/reference', signedIn, async (c) => {
    const body = await readJson(c);
    const { subscription } = changeableNumber(c, filled(body['subscription']));
    return c.json(start(c, { subscription, operatorId: filled(body['operatorId']), status: 'pending' }));
  })
  .delete('/v1/payment/reference', signedIn, (c) => {
    const { subscription: number, paymentHash, operatorId = '' } = c.req.query();
    const { subscription } = changeableNumber(c, number);
    // The hash has to match the card now on the number, so a request made for an earlier card does
    // not remove its successor.
    if (!subscription.card || subscription.card.paymentHash !== paymentHash) refuse(404, 'card_not_found');
    const process: CardProcess = { subscription, operatorId, isAnswered: true, status: 'pending' };
    later(c.var.world, () => {
      process.status = 'success';
      subscription.card = undefined;
    });
    // The url from start is left out here, since this process was created as already answered.
    return c.json({ processId: start(c, process).processId });
  })
  .get('/v1/payment/reference/status', signedIn, (c) => {
    const process = c.var.world.cardProcesses.get(c.req.query('id') ?? '');
    if (!process) return refuse(404, 'process_not_found');
    // Called for its ownership check alone: knowing a process id is not enough to read its status.
    ownNumber(c, process.subscription.msisdn);
    return c.json({ status: process.status });
  });
