/*
 * Answers for one billing account: its numbers with balances and packages, its bills, and changes
 * to its e-mail and postal address. Each handler first gets the account through `ownAccount` with
 * the code from the path. A change is stored at once but marked as under way, and a delayed order
 * removes the mark; until then the account carries it in `changing`.
 */
import { Hono } from 'hono';

import { requireCode } from '../access/codes';
import { billsOf, overdueOf } from '../books/bills';
import { amountDue, balanceOf } from '../books/entries';
import { empty, filled, readJson, signedIn, text, type Env } from '../context';
import { packagesOf } from '../data/packages';
import { assertChangeable, ownAccount } from '../ownership';
import { later } from '../world/orders';

/** One billing account of the customer. */
export const accounts = new Hono<Env>()
  .get('/v1/sso/account/:code', signedIn, (c) => {
    const account = ownAccount(c, c.req.param('code'));
    return c.json({
      subscriptions: account.subscriptions.map((subscription) => ({
        id: subscription.msisdn,
        msisdn: subscription.msisdn,
        balance: account.type === 'Postpaid' ? null : { amount: balanceOf(account, subscription.msisdn) },
        reloadAmount: subscription.reloadAmount ?? null,
        packages: packagesOf(subscription).flatMap(({ name, usages }) =>
          usages.map((usage) => ({ name, usage })),
        ),
      })),
    });
  })
  .get('/v1/account/billing-account/:code/balance', signedIn, (c) => {
    const account = ownAccount(c, c.req.param('code'));
    const [subscription] = account.subscriptions;
    // An account without numbers has no balance to show, so it is treated like a postpaid one.
    const isBilled = account.type === 'Postpaid' || !subscription;
    // A billed account shows what is due. Any other shows the balance of its first number, so
    // further numbers of a mix account do not count here.
    return c.json({
      msisdn: subscription?.msisdn ?? null,
      balance: {
        amount: isBilled ? amountDue(account) : balanceOf(account, subscription.msisdn),
        overdueAmount: overdueOf(account),
        expiryDate: subscription?.expiryDate ?? null,
        inactivityFeeCharged: account.entries.some(({ kind }) => kind === 'inactivity'),
      },
      bills: billsOf(account).slice(0, Number(c.req.query('billsLimit') ?? 12)),
    });
  })
  .get('/v1/account/billing-account/:code/email', signedIn, (c) =>
    c.json({ email: ownAccount(c, c.req.param('code')).email ?? null }),
  )
  .post('/v1/account/billing-account/:code/email', signedIn, async (c) => {
    const account = ownAccount(c, c.req.param('code'));
    // Asked before the body is read and before a code is required, so an account that may not
    // change now costs nobody a code.
    assertChangeable(account);
    const { email, otp } = await readJson(c);
    const to = filled(email);
    // The address is part of the subject, so a code sent to one mail box cannot confirm another.
    // The two names replace the error codes for an invalid code and for a blocked one.
    requireCode(c.var.world, `account-email:${account.billAccountCode}:${to}`, { to }, otp, {
      names: { invalid: 'invalid_code', blocked: 'client_locked' },
    });
    account.email = to;
    account.changing.add('email');
    // The mark is set before the order is placed, so that the order finds it to delete even if it
    // takes no time.
    later(c.var.world, () => account.changing.delete('email'));
    return empty(c);
  })
  .post('/v1/account/billing-account/:code/correspondence-address', signedIn, async (c) => {
    const account = ownAccount(c, c.req.param('code'));
    assertChangeable(account);
    const body = await readJson(c);
    // A missing field counts as an empty string, which the joined street below relies on.
    const field = (name: string) => text(body[name] ?? '');
    const [streetName, streetNumber, localNumber] = [
      field('streetName'),
      field('streetNumber'),
      field('localNumber'),
    ];
    // A street that was sent whole wins. Otherwise it is joined from its parts: "Polna", "5" and
    // "3" give "Polna 5/3", and an empty local number leaves "Polna 5" without the slash.
    account.address = {
      street: field('street') || `${streetName} ${streetNumber}${localNumber && `/${localNumber}`}`,
      streetName,
      streetNumber,
      localNumber,
      postalCode: filled(body['postalCode']),
      city: filled(body['city']),
    };
    account.changing.add('address');
    later(c.var.world, () => account.changing.delete('address'));
    return empty(c);
  });
