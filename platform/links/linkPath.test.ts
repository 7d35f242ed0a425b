/*
 * Checks which addresses lead into the app: "/tarvik" must be a whole segment at the start of the
 * path, and the query keeps its encoding.
 */
import { linkPath } from './linkPath';

test.each([
  ['tarvik://tarvik/login?token=a%2Fb', '/tarvik/login?token=a%2Fb'],
  [
    'https://zorvo.example/tarvik/register/confirmation-code?email=a@b.pl',
    '/tarvik/register/confirmation-code?email=a@b.pl',
  ],
  ['https://zorvo.example/tarvik', '/tarvik'],
  ['https://zorvo.example/tarvikowo', null],
  ['https://zorvo.example/other?to=/tarvik/login', null],
  ['tarvik://somewhere', null],
  [null, null],
])('%s leads to %s', (url, path) => {
  expect(linkPath(url)).toBe(path);
});
