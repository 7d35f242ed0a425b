/*
 * Fills in the registration form as a customer would and compares what is sent with what is shown.
 * `openForm` fixes the answer to the registration and returns `sent`, the bodies posted so far;
 * `fill` types into one tile. Where a second attempt should end differently, the mock is replaced
 * between the two presses.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { openGroup, press, settle } from '@/test/openGroup';

import { simRegistrationGroup } from './SimRegistrationGroup';

beforeEach(() => {
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

const path = 'POST /api/v1/sim-registration';
/**
 * Carries a single error, whose `details`, where given, map a card number to a reason.
 */
const refusal = (error: object) => Response.json({ status: 400, errors: [error] }, { status: 400 });

async function openForm(answer: unknown = {}) {
  const view = await openGroup(simRegistrationGroup, 'ESimCardDataView', {
    elsewhere: ['DataLoadErrorView'],
    answers: { [path]: answer },
  });
  const sent = () =>
    view.request.mock.calls.flatMap(([url, options]) =>
      url.endsWith('/sim-registration') ? [JSON.parse(options?.body as string) as unknown] : [],
    );
  return { ...view, sent };
}

/**
 * Here `position` counts from zero, while the labels of the remove buttons count from one:
 * `fill(2, …)` fills the card that `Usuń kartę 3` would remove.
 */
function fill(position: number, msisdn: string, cardNumber: string) {
  const fields = {
    'Numer telefonu, Wymagane': msisdn,
    'Numer karty SIM/eSIM, 13 cyfr, Wymagane': cardNumber,
  };
  for (const [label, text] of Object.entries(fields)) {
    const field = screen.getAllByLabelText(label)[position]!;
    fireEvent.changeText(field, text);
    // Leaving the field matters as well as typing, since the tile reports both to the form.
    fireEvent(field, 'blur');
  }
}

const first = { msisdn: '600900106', cardNumber: '8848600900106' };
const second = { msisdn: '600900107', cardNumber: '8848600900107' };

test('a field that is wrong says so, and nothing is sent', async () => {
  const { sent } = await openForm();
  // Each value is one digit short: 8 instead of 9, and 12 instead of 13.
  fill(0, '60090010', '884860090010');
  screen.getByText('Numer powinien składać się z 9 cyfr');
  screen.getByText('Numer karty SIM/eSIM powinien składać się z 13 cyfr ');
  fill(0, first.msisdn, '');
  await press('Dalej');
  screen.getByText('Numer karty SIM/eSIM jest wymagany');
  expect(sent()).toEqual([]);
});

test('up to three cards are registered at once; one may be taken out again', async () => {
  const { sent } = await openForm();
  await press('Dodaj numer');
  await press('Dodaj numer');
  // With the first tile and two added ones the limit of three is reached, and the button
  // disappears.
  expect(screen.queryByRole('button', { name: 'Dodaj numer' })).toBeNull();
  fill(0, first.msisdn, first.cardNumber);
  // The middle tile stays empty and is then removed, so the remaining two must be sent with their
  // own texts.
  fill(2, second.msisdn, second.cardNumber);
  await press('Usuń kartę 2');
  await press('Dalej');
  expect(sent()).toEqual([{ cardsData: [first, second] }]);

  // The cards are numbered anew after each removal, so the same label is pressed twice to empty
  // the list.
  await press('Usuń kartę 1');
  await press('Usuń kartę 1');
  expect(screen.getByRole('button', { name: 'Dalej' })).toBeDisabled();
});

test('a refused card tells why until it is sent again', async () => {
  // Only the second card number has a reason, so the message must appear exactly once although two
  // cards were sent.
  const { request } = await openForm(
    refusal({
      code: 'sim_card_validation_failed',
      details: { [second.cardNumber]: 'card_already_registered' },
    }),
  );
  await press('Dodaj numer');
  fill(0, first.msisdn, first.cardNumber);
  fill(1, second.msisdn, second.cardNumber);
  await press('Dalej');
  expect(screen.getAllByText('karta o tych danych jest już zarejestrowana')).toHaveLength(1);
  request.mockImplementation(() => Promise.resolve(Response.json({})));
  await press('Dalej');
  expect(screen.queryByText('karta o tych danych jest już zarejestrowana')).toBeNull();
});

test.each([undefined, { '0000000000000': 'card_already_registered' }])(
  'a refusal with reasons for none of the cards says something: %j',
  async (details) => {
    // Either there are no details or they name a card that is not in the form. No tile can show a
    // reason then, so a general alert appears and the form stays open.
    await openForm(refusal({ code: 'sim_card_validation_failed', details }));
    fill(0, first.msisdn, first.cardNumber);
    await press('Dalej');
    screen.getByText('Błąd');
    screen.getByRole('header', { name: 'Dane karty' });
  },
);

test('after any other failure the same cards can be sent again', async () => {
  const { request, sent, opened } = await openForm(refusal({ code: 'unavailable' }));
  fill(0, first.msisdn, first.cardNumber);
  await press('Dalej');
  // The last screen opened carries the retry as `onPress`; the test calls it directly.
  const [route, params] = opened.mock.lastCall as [string, { onPress: () => void }];
  expect(route).toBe('DataLoadErrorView');
  request.mockImplementation(() => Promise.resolve(Response.json({})));
  act(params.onPress);
  await settle();
  // Both bodies are equal: the retry sends the entries again without anything being typed anew.
  expect(sent()).toEqual([{ cardsData: [first] }, { cardsData: [first] }]);
  expect(screen.getByDisplayValue(first.cardNumber)).toBeOnTheScreen();
});
