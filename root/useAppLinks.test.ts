/*
 * Checks what screensOfLink makes of a link: a table of links that must name no screen, and one
 * link whose parameters must arrive decoded.
 */
import { screensOfLink } from './useAppLinks';

// The last row repeats four characters 250,000 times, which is a million and far above the limit
// of 4,000, so it is turned down before it is parsed.
test.each([
  ['an unknown name', 'unknown'],
  ['what cannot be decoded', '%E0%A4%A'],
  ['a path behind a known one', 'login/%2F%2Fevil.example'],
  ['a screen of the signed-in area', 'AuthenticatedNavigator'],
  ["an administrator's token, where that is off", 'admin-login?access_token=a'],
  ['a megabyte of text', `login?${'a=b&'.repeat(250_000)}`],
])('a link with %s names no screen', (_what, link) => {
  expect(screensOfLink(`/tarvik/${link}`)).toBeUndefined();
});

test('what a link says reaches its screen as it was meant', () => {
  const route = screensOfLink('/tarvik/register/confirmation-code?email=a%2Bb%40example.com&expiredDate=%')
    ?.routes[0];
  // %2B becomes + and %40 becomes @, while the lone % cannot be decoded and is kept as it stands.
  expect(route).toMatchObject({
    name: 'RegisterAccountConfirmationCodeDeeplink',
    params: { email: 'a+b@example.com', expiredDate: '%' },
  });
});
