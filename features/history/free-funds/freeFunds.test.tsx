/*
 * Opens the free funds screen through its route group, with a fixed clock and prepared answers,
 * and checks which texts appear and where links lead.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { openGroup, settle } from '@/test/openGroup';

import { historyGroup } from '../HistoryGroup';
import { client, context, now, path } from '../testing/march';

beforeEach(() => {
  jest.useFakeTimers({ now });
});
afterEach(() => jest.useRealTimers());

describe('money left on the account', () => {
  const open = (type: string, said?: unknown) =>
    openGroup(historyGroup, 'FreeFundsView', {
      context,
      elsewhere: ['GenericWebView'],
      answers: { 'GET /api/v1/sso/client': client(type), [`GET ${path}/refund/available-forms`]: said },
    });

  // `Mix` counts as not prepaid, so it gets the overpayment title and no reasons. In the last row
  // the answer has a title alone, which is not whole, so the built-in title is expected and not
  // 'Bez reszty'.
  test.each([
    ['Prepaid', undefined, 'Wolne środki na koncie', true],
    ['Mix', undefined, 'Nadpłata na koncie', false],
    ['Prepaid', { title: 'Bez reszty' }, 'Wolne środki na koncie', true],
  ])('of a number of type %s, when the operator says %j', async (type, said, title, hasReasons) => {
    await open(type, said);
    screen.getByRole('header', { name: title });
    expect(screen.queryByText('przechodzisz na abonament,') !== null).toBe(hasReasons);
  });

  test('leads to where the operator’s links do', async () => {
    // One link with an address, one without, and an image that has no text to draw.
    const content = 'Zobacz <a href="https://example.com/zwrot">zasady</a>, <a>inne</a> <img src="x">';
    const { opened } = await open('Prepaid', {
      title: 'Zwrot',
      content: 'Treść',
      optionsTitle: 'Możliwości',
      options: [{ order: 1, title: 'Wniosek', content }],
    });
    fireEvent.press(screen.getByRole('link', { name: 'inne' }));
    fireEvent.press(screen.getByRole('link', { name: 'zasady' }));
    await settle();
    // Two links were pressed but one call is expected: the one without an address must open
    // nothing.
    expect(opened.mock.calls).toEqual([['GenericWebView', { url: 'https://example.com/zwrot' }]]);
  });
});
