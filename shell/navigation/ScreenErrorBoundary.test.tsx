/*
 * Checks that a screen whose drawing throws can recover through the retry, and that the log leaves
 * out the error's message.
 */
import { screen } from '@testing-library/react-native';

import { api, getFrom, useApiQuery } from '@/core/api';
import { openGroup, press } from '@/test/openGroup';
import { Typography } from '@/ui-kit';

import { loadedScreen } from './routes';

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'error').mockImplementation();
});
afterEach(() => jest.useRealTimers());

/** Trusts the operator more than it should. */
function Names() {
  const { data } = useApiQuery<{ names: string[] }>(
    ['names'],
    getFrom(() => api`/api/names`),
    { staleTime: 60_000 },
  );
  // A string has no join, so the first answer, with 'Anna' for names, makes this throw.
  return <Typography>{data?.names.join(' i ')}</Typography>;
}

test('a screen that cannot be drawn gives way to the load error, whose retry asks for the data anew', async () => {
  const { request } = await openGroup([loadedScreen('TodoView', Names, { titleKey: null })], 'TodoView', {
    answers: { 'GET /api/names': { names: 'Anna' } },
  });
  request.mockImplementation(() => Promise.resolve(Response.json({ names: ['Anna', 'Ewa'] })));
  await press('Spróbuj ponownie');
  screen.getByText('Anna i Ewa');
  // React may write to console.error too, so only the boundary's own line is looked at. The
  // message of this error would name join.
  expect(
    JSON.stringify(jest.mocked(console.error).mock.calls.filter(([text]) => /drawn/.test(String(text)))),
  ).not.toContain('join');
});
