import { Hono } from 'hono';

import { signedIn, type Env } from '../context';
import type { Customer } from '../data/types';
import { refuse } from '../refuse';

const numberOf = ({ accounts }: Customer, msisdn: string) => {
  const full = msisdn.length === 9 ? `48${msisdn}` : msisdn;
  return (
    accounts.flatMap(({ subscriptions }) => subscriptions).find((one) => one.msisdn === full) ??
    refuse(404, 'subscription_not_found')
  );
};

export const subscription = new Hono<Env>().get('/:msisdn/packages/summary', signedIn, (c) => {
  const { packages } = numberOf(c.var.session.customer, c.req.param('msisdn'));
  return c.json({
    packages: packages.map(({ connectionType, closestExpiryDate, usage }) => ({
      connectionType,
      closestExpiryDate,
      usages: [usage],
    })),
  });
});
