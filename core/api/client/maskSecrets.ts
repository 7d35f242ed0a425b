import type { ApiRequestInit } from './types';

const MASK = '***';

const secretFields = new Set([
  'access_token',
  'activationCode',
  'firebaseId',
  'login',
  'new',
  'old',
  'otp',
  'otp_code',
  'password',
  'paymentHash',
  'payment_reference',
  'personalId',
  'pin',
  'puk',
  'qrCodeLink',
  'refresh_token',
  'username',
]);

/** Longer texts, and articles of whatever length, are told by their size: they may hold anything. */
const LOGGED_CHARACTERS = 200;

const brief = (name: string, text: string) =>
  name === 'content' || text.length > LOGGED_CHARACTERS ? `(${text.length} characters)` : text;

/** Past this many values the log says only that there were more: a large answer must not cost a frame. */
const LOGGED_VALUES = 500;

function maskValues(body: unknown, isSecret: (name: string, depth: number) => boolean) {
  let left = LOGGED_VALUES;

  const mask = (value: unknown, depth: number): unknown => {
    if (typeof value !== 'object' || value === null) return value;
    if (Array.isArray(value)) {
      const logged: unknown[] = [];
      for (const item of value) {
        if (left-- <= 0) return [...logged, `… ${value.length - logged.length} more`];
        logged.push(mask(item, depth + 1));
      }
      return logged;
    }
    const logged: Record<string, unknown> = {};
    for (const [name, item] of Object.entries(value)) {
      if (left-- <= 0) return { ...logged, '…': 'more' };
      if (isSecret(name, depth)) logged[name] = MASK;
      else if (name === 'url' && typeof item === 'string') logged[name] = item.replace(/\?.*/s, `?${MASK}`);
      else logged[name] = typeof item === 'string' ? brief(name, item) : mask(item, depth + 1);
    }
    return logged;
  };
  return mask(body, 0);
}

const isRequestSecret = (name: string) => secretFields.has(name) || name === 'code';

function maskRequestBody(body: string) {
  try {
    return JSON.stringify(maskValues(JSON.parse(body), isRequestSecret));
  } catch {
    return maskPairs(body);
  }
}

const maskPairs = (pairs: string) =>
  pairs.replace(/([^?&=]+)=[^&]*/g, (pair, name: string) =>
    isRequestSecret(name) ? `${name}=${MASK}` : pair,
  );

/** An address as the log may show it. */
export const maskAddress = (address: string) => address.replace(/\?.*/s, maskPairs);

const secretHeaders = /^(authorization|set-cookie)$/i;

export const maskHeaders = (headers: Record<string, string>) =>
  Object.fromEntries(
    Object.entries(headers).map(([name, value]) => [name, secretHeaders.test(name) ? MASK : value]),
  );

/** The options of a request as the log may show them. */
export const maskRequest = ({ headers, body, ...rest }: ApiRequestInit) => ({
  ...rest,
  ...(headers && { headers: maskHeaders(headers) }),
  ...(body && { body: maskRequestBody(body) }),
});

/** An answer's body as the log may show it. Deeper down, `code` is the code of an error. */
export const maskAnswer = (body: unknown) =>
  maskValues(body, (name, depth) => secretFields.has(name) || (name === 'code' && depth === 0));
