/*
 * Manages a customer's trusted devices and the contact that receives codes for new ones. A code is
 * tied to a subject string: sending and checking must build the same one, or the code will not be
 * found. The first contact is set by proving that contact itself; a later change is proved with a
 * code sent to the old one. Device list and contact live on the customer in the session, so
 * changes are seen by the other routes at once.
 */
import { Hono } from 'hono';

import { checkCode, requireCode, sendCode } from '../access/codes';
import { endSessionsOn } from '../access/sessions';
import { empty, filled, onTheWayIn, readJson, text, type Env } from '../context';
import { apiNumber } from '../ownership';
import type { Customer, TrustedDevice } from '../records/customer';
import { refuse } from '../refuse';

/**
 * Plain device codes use this subject; a change of contact appends the new number to it, which
 * keeps the two kinds of code apart.
 */
const subjectOf = ({ login }: Customer) => `device:${login}`;

/** An e-mail address or a number; the app leaves one of them empty. */
function contactOf({ email, msisdn }: Record<string, unknown>) {
  // A non-empty e-mail wins when both are sent, and the number is then not looked at.
  if (text(email ?? '') !== '') return { email: filled(email) };
  return { msisdn: apiNumber(filled(msisdn)) };
}
const addressOf = ({ email, msisdn }: NonNullable<Customer['deviceContact']>) => email ?? msisdn ?? '';

function trust(customer: Customer, device: unknown) {
  const { id, type, name } = (device ?? {}) as Record<string, unknown>;
  const now = new Date().toISOString();
  const trusted: TrustedDevice = {
    id: filled(id),
    name: text(name ?? ''),
    browserName: '',
    type: type === 'Web' ? 'WEB' : 'Mobile',
    osName: type === 'Web' ? '' : 'android',
    createDate: now,
    lastLoginDate: now,
  };
  // A device trusted again replaces its old entry and moves to the end, so an id appears once. Its
  // creation date starts anew.
  customer.devices = [...customer.devices.filter((one) => one.id !== trusted.id), trusted];
}

/** Which devices may sign in, and where codes for new ones go. */
export const devices = new Hono<Env>()
  .put('/v1/device/:id', onTheWayIn, async (c) => {
    const { brand, model } = await readJson(c);
    const device = c.var.session.customer.devices.find(({ id }) => id === c.req.param('id'));
    // Brand 'A' and model 'B' become 'A B', and one alone stands without a stray space. If both
    // are empty the old name stays. An unknown device is passed over and still gets the empty
    // answer.
    if (device) device.name = [text(brand ?? ''), text(model ?? '')].filter(Boolean).join(' ') || device.name;
    return empty(c);
  })
  .get('/v1/sso/trusted-devices', onTheWayIn, (c) => c.json({ devices: c.var.session.customer.devices }))
  .get('/v1/sso/trusted-device/:id', onTheWayIn, (c) => {
    const { devices, deviceContact } = c.var.session.customer;
    if (devices.some(({ id }) => id === c.req.param('id'))) return c.json({ state: 'trusted' });
    return c.json({ state: deviceContact ? 'untrusted' : 'not_configured' });
  })
  .delete('/v1/sso/trusted-device/:id', onTheWayIn, (c) => {
    const { customer } = c.var.session;
    const left = customer.devices.filter(({ id }) => id !== c.req.param('id'));
    // Equal lengths mean that the filter removed nothing, so the id was unknown.
    if (left.length === customer.devices.length) refuse(404, 'device_not_found');
    customer.devices = left;
    customer.trustsNewDevices = false;
    // Taking a device off the list does not by itself touch its sessions, hence this separate
    // step.
    endSessionsOn(c.var.world, customer, c.req.param('id'));
    return empty(c);
  })
  .post('/v1/sso/trusted-device/otp', onTheWayIn, (c) => {
    const { customer } = c.var.session;
    // The refusal stands in for the missing contact, so no code is created without somewhere to
    // send it.
    const to = addressOf(customer.deviceContact ?? refuse(400, 'no_contact_type'));
    sendCode(c.var.world, subjectOf(customer), { to });
    return empty(c);
  })
  .post('/v1/sso/trusted-device', onTheWayIn, async (c) => {
    const { otp, device } = await readJson(c);
    // Has to come before trust, which itself asks for no proof.
    checkCode(c.var.world, subjectOf(c.var.session.customer), otp);
    trust(c.var.session.customer, device);
    return empty(c);
  })
  .get('/v1/sso/trusted-devices/verification-contact', onTheWayIn, (c) => {
    const { email = '', msisdn = '' } = c.var.session.customer.deviceContact ?? {};
    // Hides the six digits after 48 and leaves the last three: 48123456789 is shown as
    // 48******789.
    return c.json({ email, msisdn: msisdn.replace(/^48\d{6}/, '48******'), emailAllowed: true });
  })
  .post('/v1/sso/trusted-devices/verification-contact/availability', onTheWayIn, async (c) => {
    const address = addressOf(contactOf(await readJson(c)));
    // The customer's own contact does not count as taken, and customers without a contact are
    // skipped.
    const isOthers = ({ login, deviceContact }: Customer) =>
      login !== c.var.session.customer.login && deviceContact && addressOf(deviceContact) === address;
    return c.json({ available: !c.var.world.customers.some(isOthers) });
  })
  .post('/v1/sso/trusted-devices/verification-contact', onTheWayIn, async (c) => {
    const { customer } = c.var.session;
    const body = await readJson(c);
    const contact = contactOf(body);
    // Only the first one; later its owner has to prove the old one.
    if (customer.deviceContact) refuse(403, 'access_denied');
    // The code goes to the address being registered, which proves that the customer can read it.
    // Both changes below depend on this call succeeding.
    requireCode(c.var.world, subjectOf(customer), { to: addressOf(contact) }, body['otp']);
    // Comes before the contact is stored: if the device has no usable id, the contact stays unset
    // and the request can be repeated.
    trust(customer, body['device']);
    customer.deviceContact = contact;
    return empty(c);
  })
  .post('/v1/sso/trusted-devices/verification-contact/otp', onTheWayIn, async (c) => {
    const { customer } = c.var.session;
    const number = apiNumber(filled((await readJson(c))['msisdn']));
    const to = addressOf(customer.deviceContact ?? refuse(400, 'no_contact_type'));
    // The code is sent to the present contact but bound to the new number, so it cannot confirm a
    // different number in the PATCH route.
    sendCode(c.var.world, `${subjectOf(customer)}:${number}`, { to });
    return empty(c);
  })
  .patch('/v1/sso/trusted-devices/verification-contact', onTheWayIn, async (c) => {
    const { customer } = c.var.session;
    const { msisdn, otp } = await readJson(c);
    const number = apiNumber(filled(msisdn));
    checkCode(c.var.world, `${subjectOf(customer)}:${number}`, otp);
    // Replaces the whole contact, so an earlier e-mail address is dropped. Keeping it would hide
    // the number, because addressOf prefers the e-mail.
    customer.deviceContact = { msisdn: number };
    return empty(c);
  });
