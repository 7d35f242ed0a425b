/*
 * Runs the delivery screen inside its real navigation group, with the profile answered by a
 * fixture and the file functions replaced by spies. The tests press buttons by their Polish texts
 * and check three things: when the question about the missing document appears, where the customer
 * ends up, and which codes are shown.
 */
import { screen } from '@testing-library/react-native';

import { setSelectedDeviceDestination, setSelectedSubscription } from '@/core/store';
import * as files from '@/platform/files';
import { openGroup, press } from '@/test/openGroup';

import { esimGroup } from '../EsimGroup';

beforeEach(() => {
  jest.useFakeTimers();
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

const profile = { qrCodeLink: 'LPA:1$rsp.example$1', pin: '1234', puk: '12345678', simCardNumber: '89' };

/**
 * The defaults describe the good case: the download succeeds, the profile is complete and the
 * route has no parameters.
 */
async function openDelivery(
  destination: 'CURRENT' | 'OTHER',
  status = 200,
  answer: object = profile,
  params?: object,
) {
  // The status decides the uri as well: 200 gives 'file:esim', anything else an empty one, so
  // useProfileFile takes its failure branch and the document still counts as missing.
  const downloadFile = jest
    .spyOn(files, 'downloadFile')
    .mockResolvedValue({ status, uri: status === 200 ? 'file:esim' : '', headers: {} });
  const openFile = jest.spyOn(files, 'openFile').mockResolvedValue(true);
  // The number has a plus and spaces on purpose of the address: '+48 600' must arrive there as
  // '%2B48%20600', or no answer matches.
  const view = await openGroup(esimGroup, 'EsimFileView', {
    params,
    elsewhere: ['AuthenticatedHomeView'],
    actions: [
      setSelectedSubscription({ msisdn: '+48 600 100 101', type: 'physical', simCardNumber: '1' }),
      setSelectedDeviceDestination(destination),
    ],
    answers: { 'GET /api/v1/subscription/%2B48%20600%20100%20101/e-sim/profile': answer },
  });
  return { ...view, downloadFile, openFile };
}

const question = 'Na pewno nie chcesz pobrać pliku PDF?';
const home = ['AuthenticatedHomeView', { screen: 'MainFlow' }];

test('whoever leaves without the document is asked once', async () => {
  const { opened } = await openDelivery('OTHER');
  await press('Zamknij');
  screen.getByRole('header', { name: question });
  // The press on the close button has tried to go home, and the hold has stopped it.
  expect(opened).not.toHaveBeenCalled();
  await press('Nie pobieraj i wyjdź');
  expect(opened).toHaveBeenLastCalledWith(...home);
  // Declining lifts the hold before going home, so the second attempt raises no new question.
  expect(screen.queryByText(question)).toBeNull();
});

test('with the document the way is free', async () => {
  const { opened, downloadFile, openFile } = await openDelivery('OTHER');
  await press('Zamknij');
  await press('Pobierz');
  // The third argument is the file name, encoded like the address: the plus becomes %2B and each
  // space %20.
  expect(downloadFile.mock.lastCall?.[2]).toBe('esim%2B48%20600%20100%20101.pdf');
  expect(openFile).toHaveBeenCalledWith('file:esim');
  screen.getByRole('button', { name: 'Pobierz ponownie' });
  await press('Zamknij');
  expect(opened).toHaveBeenLastCalledWith(...home);
});

// The profile's card is '89'. A cardBefore of '89' therefore means the old card and leads to the
// error screen, while '88' or no parameters at all count as a new card.
test.each([
  [
    'of a card that was in use before the order is none',
    { cardBefore: '89' },
    /^Przepraszamy, pojawił się problem/,
  ],
  ['of another card is one', { cardBefore: '88' }, /^Ostatni krok/],
  ['that somebody returns to is one', undefined, /^Ostatni krok/],
])('a delivery %s', async (_case, params, title) => {
  await openDelivery('OTHER', 200, profile, params);
  screen.getByRole('header', { name: title });
  // The old card also lifts the hold, so the change to the error screen must not raise the
  // question.
  expect(screen.queryByText(question)).toBeNull();
});

test('a document that did not come is told, and still missed', async () => {
  const { openFile } = await openDelivery('OTHER', 404);
  await press('Pobierz plik');
  await press('Rozumiem');
  expect(openFile).not.toHaveBeenCalled();
  screen.getByRole('button', { name: 'Pobierz plik' });
  await press('Zamknij');
  screen.getByRole('header', { name: question });
  await press('Nie pobieraj i wyjdź');
});

test.each(['CURRENT', 'OTHER'] as const)(
  'without its code the rest of a profile is there: %s',
  async (where) => {
    // The PIN and PUK are enough for the screen to show; only a profile without a single value
    // counts as failed.
    await openDelivery(where, 200, { pin: '1234', puk: '12345678' });
    screen.getByText('12345678');
    // Matches the label with and without 'Skopiuj', which covers both the QR code and the copy
    // tile.
    expect(screen.queryByLabelText(/^(Skopiuj )?Kod aktywacyjny/)).toBeNull();
  },
);

test('this device gets the codes to copy, also without the document', async () => {
  await openDelivery('CURRENT');
  await press('Jak włączyć eSIM');
  await press('Nie pobieraj');
  screen.getByRole('header', { name: 'Jak zainstalować ręcznie profil eSIM?' });
  screen.getByRole('button', { name: 'Skopiuj Kod autoryzacyjny (PIN)' });
  // The delivery screen has a tile with the same code, so a count of one means that only the
  // manual's is found.
  expect(screen.getAllByText(profile.qrCodeLink)).toHaveLength(1);
});
