import { randomInt } from 'node:crypto';

import type { ContentfulStatusCode } from 'hono/utils/http-status';

import type { SentCode, World } from '../records/world';
import { refuse } from '../refuse';
import { countWrong, forgetWrong, isLocked } from './attempts';

const lifetime = 15 * 60_000;
const isOld = ({ sent }: SentCode) => Date.now() - Date.parse(sent) > lifetime;

interface Delivery {
  to: string;
  length?: number;
  link?: string;
}

/** Endpoints name the same refusals differently. */
const commonNames = { invalid: 'otp_invalid', blocked: 'otp_blocked' };

interface Check {
  status?: ContentfulStatusCode;
  names?: typeof commonNames;
  /** The code may be used again: a later step takes it once more. */
  keep?: boolean;
}

/** Sends a new code in place of an earlier one for the same subject. */
export function sendCode(
  world: World,
  subject: string,
  { to, length = 4, link }: Delivery,
  blocked = 'client_locked',
) {
  if (isLocked(world, subject)) refuse(400, blocked);
  // The journeys type zeros for a wrong code.
  const code = String(randomInt(10, 10 ** length)).padStart(length, '0');
  world.codes = [{ code, to, subject, sent: new Date().toISOString(), link }, ...world.codes].slice(0, 500);
  console.log(`Code ${code} sent to ${to}${link ? ` with the link ${link}` : ''}`);
}

export const hasCode = ({ codes }: World, subject: string) =>
  codes.some((one) => one.subject === subject && !one.used && !isOld(one));

/** Refuses a wrong, old or missing code. An accepted one works once. */
export function checkCode(
  world: World,
  subject: string,
  code: unknown,
  { status = 400, names = commonNames, keep = false }: Check = {},
) {
  if (isLocked(world, subject)) refuse(status, names.blocked);
  const sent = world.codes.find((one) => one.subject === subject);
  if (!sent || sent.used || sent.code !== code)
    refuse(status, countWrong(world, subject) ? names.blocked : names.invalid);
  if (isOld(sent)) refuse(status, 'otp_expired');
  forgetWrong(world, subject);
  sent.used = !keep;
}

/** Without a code, sends one and refuses; with the code, lets the request pass. */
export function requireCode(
  world: World,
  subject: string,
  delivery: Delivery,
  code: unknown,
  check: Check = {},
) {
  if (code === undefined || code === null) {
    sendCode(world, subject, delivery);
    refuse(check.status ?? 400, 'otp_verification_needed');
  }
  checkCode(world, subject, code, check);
}
