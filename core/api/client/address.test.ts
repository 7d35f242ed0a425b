/*
 * Checks how api encodes values by their type and place, while apiAddress passes a path through
 * untouched.
 */
import { api, apiAddress } from './address';

test.each([
  ['a path holds any text', api`/a/${'1/2 ź?#'}/b`, '/a/1%2F2%20%C5%BA%3F%23/b'],
  ['dates keep their colons', api`/a?d=${new Date(0)}`, '/a?d=1970-01-01T00:00:00.000Z'],
  ['written ones, too', api`/a?d=${'2024-03-05T14:07:09.123Z'}`, '/a?d=2024-03-05T14:07:09.123Z'],
  ['lists keep their commas', api`/a?ids=${['x,y', 'z&']}`, '/a?ids=x%2Cy,z%26'],
  ['a query leaves out what is absent', api`/a?${{ b: 'c d', e: undefined, f: '' }}`, '/a?b=c%20d&f='],
  ['a query of nothing leaves no mark', api`/a?${{ b: undefined }}`, '/a'],
  ['a link goes out as it came', apiAddress('/api/v1/x?a=b c&d=%2F'), '/api/v1/x?a=b c&d=%2F'],
])('%s', (_name, address, expected) => expect(address).toBe(expected));

test('a value cannot climb out of its place in the path', () => {
  // Only a value before the question mark is refused: encodeURIComponent leaves dots as they are,
  // so '..' would otherwise stay a step upwards. In a query it is plain text.
  expect(() => api`/api/account/${'..'}/password`).toThrow();
  expect(api`/api/account?name=${'..'}`).toBe('/api/account?name=..');
});
