/*
 * Tries a dashboard row with turns that the test hands out itself. `openRow` mounts the row in the
 * dashboard with prepared answers and returns the turn, a count of the requests for details and
 * `giveTurn`. The tests step through the two waits of a row, the one before it asks and the one
 * before it draws the answer, and look at what is shown and which height is kept.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { settle } from '@/test/openGroup';

import { account, openDashboard } from '../../../testing/openDashboard';
import type { RowTurn, RowTurns } from '../rowTurns';
import { useTileActions } from '../useTileActions';
import { AccountFrame } from './AccountFrame';
import { MainViewServiceTile } from './MainViewServiceTile';

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'info').mockImplementation();
});
afterEach(() => jest.useRealTimers());

const DETAILS = '/api/v1/sso/account/1';
/**
 * A part from 0 without an end is the whole account, so what is to be paid belongs to this row as
 * well.
 */
const row = { key: '1', account: account('1'), isAuthorized: true, part: { start: 0 } };

/** A row whose turns the test gives. */
async function openRow(details: unknown, height?: number) {
  // Holds the callbacks now waiting. The function that `wait` returns takes its callback out
  // again, as the effect in `useWaitsForTurn` expects.
  const line = new Set<() => void>();
  const turn: RowTurn = {
    wait: (onTurn) => {
      line.add(onTurn);
      return () => line.delete(onTurn);
    },
    getHeight: () => height,
    keepHeight: jest.fn(),
  };
  const turns: RowTurns = { forRow: () => turn, pause: jest.fn(), onScroll: jest.fn() };
  const Row = () => <MainViewServiceTile row={row} actions={useTileActions()} turns={turns} />;
  const { request } = await openDashboard('MainCommonView', {
    accounts: [row.account],
    component: Row,
    answers: {
      [`GET ${DETAILS}`]: details,
      'GET /api/v1/account/billing-account/1/balance': { balance: { amount: 155 } },
    },
  });
  return {
    turn,
    timesAsked: () => request.mock.calls.filter(([url]) => url.includes(DETAILS)).length,
    giveTurn: async () => {
      // The copy limits a turn to those in line when it began: forEach on a Set would also visit a
      // callback added meanwhile.
      act(() => [...line].forEach((onTurn) => onTurn()));
      await settle();
    },
  };
}

const packages = [{ name: 'Internet', usage: { remaining: 7, total: 10, unit: 'GB' } }];
const details = { subscriptions: [{ msisdn: '48600100101', packages }] };

test('a row asks in its first turn, and draws the answers only in its second', async () => {
  const { timesAsked, giveTurn } = await openRow(details);
  screen.getByText('600 100 101');
  expect(timesAsked()).toBe(0);

  // This turn mounts the tile that asks. The answer arrives while `giveTurn` settles, yet must
  // stay undrawn.
  await giveTurn();
  expect(timesAsked()).toBe(1);
  expect(screen.queryByText(/GB|Do zapłaty/)).toBeNull();

  await giveTurn();
  screen.getByText('Pozostało 7,0 GB');
  screen.getByText('Do zapłaty');
  expect(timesAsked()).toBe(1);
});

test('a row whose answer fails does not wait for ever: its number leads on', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  // A failed request ends the loading too, so the row gets in line again and the second turn can
  // release it.
  const { giveTurn } = await openRow(Response.json({ status: 404 }, { status: 404 }));
  await giveTurn();
  await giveTurn();
  screen.getByRole('button', { name: '600 100 101' });
});

test('a row that comes back is as high as it was until it is filled; only then its height counts', async () => {
  const { turn, giveTurn } = await openRow(details, 300);
  const frame = () => screen.UNSAFE_getByType(AccountFrame);
  const layOut = (height: number) => fireEvent(frame(), 'layout', { nativeEvent: { layout: { height } } });
  expect(frame().props.height).toBe(300);

  await giveTurn();
  expect(frame().props.height).toBe(300);
  // The frame is held at 300 at this point, so the layout says nothing about its content and must
  // not be kept.
  layOut(300);
  expect(turn.keepHeight).not.toHaveBeenCalled();

  await giveTurn();
  expect(frame().props.height).toBeUndefined();
  layOut(320);
  expect(turn.keepHeight).toHaveBeenCalledWith(320);
});
