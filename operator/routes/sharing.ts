/*
 * Keeps the sharings between a donor number and a recipient number, all held in one list in the
 * world. The donor's owner creates a pending entry with a code, the recipient's owner accepts or
 * rejects it, and later either side can end it. Whose number it is gets decided by isOwn. Numbers
 * from requests go through apiNumber first, as they are compared with stored ones as plain
 * strings.
 */
import { Hono, type Context } from 'hono';

import { requireCode } from '../access/codes';
import { empty, filled, readJson, signedIn, type Env } from '../context';
import { fromNow } from '../data/dates';
import { apiNumber, openAccounts } from '../ownership';
import type { Sharing } from '../records/customer';
import type { World } from '../records/world';
import { refuse } from '../refuse';
import { endSharing, startSharing } from '../sharings';

/**
 * An open account is not enough: its ownershipModel must be owner, so numbers held in any other
 * way can be neither shared nor answered for.
 */
const isOwn = (c: Context<Env>, msisdn: string) =>
  openAccounts(c).some(
    ({ ownershipModel, subscriptions }) =>
      ownershipModel === 'owner' && subscriptions.some((one) => one.msisdn === msisdn),
  );

const find = (c: Context<Env>, isIt: (sharing: Sharing) => boolean) =>
  c.var.world.sharings.find(isIt) ?? refuse(404, 'connected_subscription_not_found');

/**
 * Accounts that belong to no customer's list yet, kept in unclaimed, count as well.
 */
const isInNetwork = ({ customers, unclaimed }: World, msisdn: string) =>
  [...customers.flatMap(({ accounts }) => accounts), ...unclaimed].some(({ subscriptions }) =>
    subscriptions.some((one) => one.msisdn === msisdn),
  );

/** Numbers that one customer lets another look after. */
export const sharing = new Hono<Env>()
  .get('/v1/sso/connected-subscriptions', signedIn, (c) => {
    // The two lists are filtered separately, so a sharing between two numbers of the same owner
    // appears twice, once in each mode.
    const [shared, managed] = [
      c.var.world.sharings.filter(({ donor }) => isOwn(c, donor)),
      c.var.world.sharings.filter(({ recipient }) => isOwn(c, recipient)),
    ];
    return c.json({
      subscriptions: [
        ...shared.map((one) => ({ ...one, mode: 'shared' })),
        ...managed.map((one) => ({ ...one, mode: 'managed' })),
      ],
    });
  })
  .patch('/v1/sso/connected-subscriptions/invitation/status', signedIn, async (c) => {
    const { msisdn, status } = await readJson(c);
    if (status !== 'accepted' && status !== 'rejected') refuse(400, 'invalid_status');
    const donor = apiNumber(filled(msisdn));
    // All three conditions must hold, so an invitation that has been accepted already gives 404
    // when it is answered again.
    const invitation = find(
      c,
      (one) => one.donor === donor && one.status === 'pending' && isOwn(c, one.recipient),
    );
    if (status === 'accepted') startSharing(c.var.world, c.var.session.customer, invitation);
    else endSharing(c.var.world, invitation);
    return empty(c);
  })
  .put('/v1/sso/connected-subscriptions/:donor', signedIn, async (c) => {
    const { world } = c.var;
    const donor = apiNumber(c.req.param('donor'));
    const { otp, duration, privilege, recipient } = await readJson(c);
    const to = apiNumber(filled(recipient));
    if (!isOwn(c, donor) || donor === to) refuse(400, 'account_not_authorized');
    if (!isInNetwork(world, to)) refuse(400, 'account_not_supported');
    // Pending sharings count too, which leaves a donor with one at most. The check for the same
    // recipient comes first so that a repeated request gets its own error instead of the general
    // one.
    const earlier = world.sharings.filter((one) => one.donor === donor);
    if (earlier.some((one) => one.recipient === to)) refuse(400, 'subscription_already_shared');
    if (earlier.length > 0) refuse(400, 'too_many_connected_numbers');
    // Placed after the other checks, so a code comes into play only for a sharing that could be
    // made, and before the push, so nothing is stored without it.
    requireCode(world, `share:${donor}`, { to: donor, length: 6 }, otp);
    // Any privilege other than management becomes read. Only the number 30 sets an end date; every
    // other duration, the string "30" included, means unlimited.
    world.sharings.push({
      donor,
      recipient: to,
      status: 'pending',
      privilege: privilege === 'management' ? 'management' : 'read',
      ...(duration === 30 ? { period: '30d', endDate: fromNow(30) } : { period: 'unlimited' }),
    });
    return empty(c);
  })
  .patch('/v1/sso/connected-subscriptions/:number/status', signedIn, async (c) => {
    const number = apiNumber(c.req.param('number'));
    const { status, donor } = await readJson(c);
    if (status !== 'removed' && status !== 'revoked') refuse(400, 'invalid_status');
    if (!isOwn(c, number)) refuse(403, 'access_denied');
    // The recipient's side removes and has to name the donor, since one number may receive several
    // sharings. The donor's side revokes, and its number is enough because it has one sharing at
    // most.
    const ended =
      status === 'removed'
        ? find(c, (one) => one.recipient === number && one.donor === apiNumber(filled(donor)))
        : find(c, (one) => one.donor === number);
    endSharing(c.var.world, ended);
    return empty(c);
  });
