/*
 * Feeds readApiError the forms a rejection can take and checks the kind it sorts each into. The
 * comparison is toMatchObject, so fields that an expectation leaves out are not checked.
 */
import { readApiError, signedOutError } from './readApiError';

const entry = { code: 'otp_invalid', type: 'otp', details: { a: 'b' } };

// An errors array marks the operator's own answer whatever the status, so 503 with errors is
// REFUSED, while 504 without them is FAULT. With neither an array nor a numeric status, a record
// is FAULT too.
test.each([
  ['a refusal', { status: 400, errors: [entry], trace_id: 't' }, { kind: 'REFUSED', status: 400, ...entry }],
  ['a refusal without errors', { status: 404 }, { kind: 'REFUSED', status: 404, errors: [] }],
  ['a refusal with odd errors', { status: 400, errors: 'none' }, { kind: 'REFUSED', errors: [] }],
  ['a refusal that says 503', { status: 503, errors: [entry] }, { kind: 'REFUSED', status: 503 }],
  ["a gateway's page", '<h1>504 Gateway Time-out</h1>', { kind: 'FAULT', errors: [] }],
  ["a gateway's record", { message: 'Endpoint request timed out' }, { kind: 'FAULT', errors: [] }],
  ["a gateway's record with a status", { status: 504, error: 'Gateway Timeout' }, { kind: 'FAULT' }],
  ['a missing token', signedOutError(['a', 1]), { kind: 'SIGNED_OUT' }],
  ['a lost connection', new TypeError('Network request failed'), { kind: 'NO_CONNECTION' }],
  ['another fault', new SyntaxError('Unexpected end'), { kind: 'FAULT' }],
  ['nothing', undefined, { kind: 'FAULT', errors: [] }],
])('reads %s', (_name, error, expected) => expect(readApiError(error)).toMatchObject(expected));
