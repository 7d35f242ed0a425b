import { Hono } from 'hono';

import { signedIn, type Env } from '../context';
import { fromNow } from '../data/dates';
import { packagesOf } from '../data/packages';
import { tariffs, usualTariff } from '../data/tariffs';
import { ownNumber } from '../ownership';
import { amountDue } from '../payments';

/** What one number has, and what it has used. */
export const subscription = new Hono<Env>()
  .get('/v1/subscription/:number/packages/summary', signedIn, (c) => {
    const packages = packagesOf(ownNumber(c, c.req.param('number')).subscription);
    return c.json({
      packages: packages.map(({ connectionType, closestExpiryDate, usage }) => ({
        connectionType,
        closestExpiryDate,
        usages: [usage],
      })),
    });
  })
  .get('/v1/subscription/:number/contract-data', signedIn, (c) => {
    const { account, subscription } = ownNumber(c, c.req.param('number'));
    const {
      balance,
      reloadAmount,
      expiryDate,
      isContractEnding = false,
      tariffId = usualTariff,
    } = subscription;
    return c.json({
      permanentContract: false,
      isContractEnding,
      startDate: fromNow(0, -14),
      endDate: isContractEnding ? fromNow(20) : fromNow(0, 10),
      activationDate: fromNow(0, -14),
      expiryDate,
      billingPeriod: { from: fromNow(-4), to: fromNow(-5, 1) },
      bankAccountNumber: `61109010140000071${account.billAccountCode}0`,
      tariff: tariffs.find(({ id }) => id === tariffId)?.name,
      accountBalance: (balance ?? amountDue(account)).toFixed(2),
      topUpAmount: reloadAmount?.toFixed(2),
    });
  });
