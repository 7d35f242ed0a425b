/*
 * Answers two read-only questions about a customer's own number: which packages it has, and the
 * terms of its contract. Most contract dates are counted from today by fromNow, while the billing
 * period follows from the account's periodStart. Optional values that are missing are mostly sent
 * as null.
 */
import { Hono } from 'hono';

import { amountDue, balanceOf } from '../books/entries';
import { signedIn, type Env } from '../context';
import { addDays, addMonths, fromNow } from '../data/dates';
import { packagesOf } from '../data/packages';
import { tariffs, usualTariff } from '../data/tariffs';
import { bankAccountOf } from '../documents/invoice';
import { ownNumber } from '../ownership';

/** What one number has, and what was agreed about it. */
export const subscription = new Hono<Env>()
  .get('/v1/subscription/:number/packages/summary', signedIn, (c) => {
    const packages = packagesOf(ownNumber(c, c.req.param('number')).subscription);
    return c.json({
      packages: packages.map(({ connectionType, closestExpiryDate, usages }) => ({
        connectionType,
        closestExpiryDate: closestExpiryDate ?? null,
        usages,
      })),
    });
  })
  .get('/v1/subscription/:number/contract-data', signedIn, (c) => {
    const { account, subscription } = ownNumber(c, c.req.param('number'));
    // The usual tariff steps in only where the subscription has no tariffId.
    const { msisdn, reloadAmount, expiryDate, contract, tariffId = usualTariff } = subscription;
    // A postpaid account shows what is due on the account as a whole, other types the balance of
    // this one number.
    const balance = account.type === 'Postpaid' ? amountDue(account) : balanceOf(account, msisdn);
    // Worked out for every contract, but a permanent one sends null instead.
    const endDate = contract === 'ending' ? fromNow(20) : fromNow(0, 10);
    // The billing period ends the day before the next one starts: from 1 March, a month later is 1
    // April, less one day is 31 March. Amounts are sent as text with two decimals, so 12.5 becomes
    // "12.50".
    return c.json({
      permanentContract: contract === 'permanent',
      isContractEnding: contract === 'ending',
      startDate: fromNow(0, -14),
      endDate: contract === 'permanent' ? null : endDate,
      activationDate: fromNow(0, -14),
      expiryDate: expiryDate ?? null,
      billingPeriod: { from: account.periodStart, to: addDays(addMonths(account.periodStart, 1), -1) },
      bankAccountNumber: bankAccountOf(account),
      tariff: tariffs.find(({ id }) => id === tariffId)?.name,
      accountBalance: balance.toFixed(2),
      topUpAmount: reloadAmount?.toFixed(2) ?? null,
    });
  });
