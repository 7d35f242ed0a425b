import { readApiError, signedOutError } from './readApiError';

const entry = { code: 'otp_invalid', type: 'otp', details: { a: 'b' } };

test.each([
  ['a refusal', { status: 400, errors: [entry], trace_id: 't' }, { kind: 'REFUSED', status: 400, ...entry }],
  ['a refusal without errors', { status: 404 }, { kind: 'REFUSED', status: 404, errors: [] }],
  ['a refusal with odd errors', { errors: 'none' }, { kind: 'REFUSED', errors: [] }],
  ['a text', 'Bad gateway', { kind: 'REFUSED', errors: [] }],
  ['a missing token', signedOutError(['a', 1]), { kind: 'SIGNED_OUT' }],
  ['a lost connection', new TypeError('Network request failed'), { kind: 'NO_CONNECTION' }],
  ['another fault', new SyntaxError('Unexpected end'), { kind: 'FAULT' }],
  ['nothing', undefined, { kind: 'FAULT', errors: [] }],
])('reads %s', (_name, error, expected) => expect(readApiError(error)).toMatchObject(expected));
