/*
 * Describes the signed-in customer's accounts: what they hold, what is owed on them, and where
 * their letters and e-mails go. The first two routes read the customer straight from the session
 * behind onTheWayIn; the others need signedIn and take their accounts from openAccounts. For
 * e-mail and postal addresses, an entry in the account's changing set turns the reported status to
 * 'pending'.
 */
import { Hono } from 'hono';

import { overdueOf } from '../books/bills';
import { amountDue, sum } from '../books/entries';
import { onTheWayIn, signedIn, type Env } from '../context';
import { accessLevelOf, openAccounts } from '../ownership';

/** What the signed-in customer owns. */
export const client = new Hono<Env>()
  .get('/v1/sso/client', onTheWayIn, (c) => {
    const { vocative, kind, accounts } = c.var.session.customer;
    // Picks fields one by one, so a field added to the records does not reach the app by itself. A
    // subscription has no separate id: its msisdn serves as both.
    return c.json({
      firstname: { vocative },
      type: kind,
      accessLevel: accessLevelOf(c.var.session),
      accounts: accounts.map((account) => ({
        billAccountCode: account.billAccountCode,
        type: account.type,
        ownershipModel: account.ownershipModel,
        isAuthorized: account.isAuthorized,
        subscriptions: account.subscriptions.map(({ msisdn }) => ({ id: msisdn, msisdn })),
        agreements: account.agreements.map(({ id }) => ({ id })),
      })),
    });
  })
  .get('/v1/sso/authorized-accounts', onTheWayIn, (c) => {
    const authorized = c.var.session.customer.accounts.filter(({ isAuthorized }) => isAuthorized);
    return c.json({ accounts: authorized.map(({ billAccountCode }) => ({ billAccountCode })) });
  })
  .get('/v1/client/balance', signedIn, (c) => {
    const accounts = openAccounts(c);
    const amounts = accounts.map(amountDue);
    // What one account has too much pays for no other.
    const owed = amounts.filter((amount) => amount > 0);
    // Amounts of 30, -50 and 20 give 50, as the surplus is left out. When no account owes
    // anything, as with -10 and 0, the sum of the surpluses is given, here -10.
    return c.json({
      amount: sum(owed.length > 0 ? owed : amounts),
      overdueAmount: sum(accounts.map(overdueOf)),
    });
  })
  .get('/v1/sso/client/emails', signedIn, (c) =>
    c.json({
      accounts: openAccounts(c).map(({ billAccountCode, email, changing }) => ({
        billAccountCode,
        email: email ?? null,
        status: changing.has('email') ? 'pending' : email ? 'active' : null,
      })),
    }),
  )
  .get('/v1/sso/client/correspondence-addresses', signedIn, (c) =>
    c.json({
      accounts: openAccounts(c).map(({ billAccountCode, address, changing }) => ({
        billAccountCode,
        address,
        status: changing.has('address') ? 'pending' : 'valid',
      })),
    }),
  );
