/*
 * Runs `useSubmission` in a form that stands in a group of screens, with one screen before it and
 * one that can cover it. `run` never answers by itself: each call leaves its resolve and reject in
 * `answers`, so a test chooses when a change ends, and whether the form is then in front, covered
 * or gone. `outcome` serves as both `onDone` and `onFailed`, so its calls show whatever was told,
 * in order. Tests count calls from zero, so those of one test must not carry over into the next.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useEffect } from 'react';

import { setBackFallback } from '@/platform/backButton';
import { loadedScreen, releaseAll, useAppNavigation, whenFree } from '@/shell/navigation';
import { unknownOutcome } from '@/shell/screens';
import { openGroup, press, settle } from '@/test/openGroup';
import { PrimaryButton, Typography } from '@/ui-kit';

import { useSubmission } from './useSubmission';

type Answer = { resolve: (answer: string) => void; reject: (error: unknown) => void };

let answers: Answer[];
/**
 * The position in `answers` is the order of the calls: `answer(1)` settles the second change that
 * really started, not the second press.
 */
const run = jest.fn(
  (_amount: number) =>
    new Promise<string>((resolve, reject) => {
      answers.push({ resolve, reject });
    }),
);
const outcome = jest.fn();

/** As a code does that comes in a text message, whatever lies above the form. */
let sendFromBelow: (amount: number) => void;

type Options = Pick<Parameters<typeof useSubmission<string, number>>[1], 'holds' | 'whenAway' | 'ifUnknown'>;

/**
 * Both amounts share one key, so a change of 155 has to wait for a pending one of 70.
 */
const form = (options: Options) =>
  function Form() {
    const navigation = useAppNavigation();
    const { submit, isSubmitting } = useSubmission(
      { key: ['payment', '48600100200'], run },
      { ...options, onDone: outcome, onFailed: outcome },
    );
    // Without a dependency list this runs after each render, so `sendFromBelow` is the latest
    // `submit`. A covered form stays mounted, which lets a test call it when its buttons are out
    // of reach.
    useEffect(() => {
      sendFromBelow = submit;
    });
    return (
      <>
        <PrimaryButton onPress={() => submit(70)}>70 zł</PrimaryButton>
        <PrimaryButton onPress={() => submit(155)}>155 zł</PrimaryButton>
        <PrimaryButton onPress={() => navigation.navigate('TodoView')}>Dalej</PrimaryButton>
        {isSubmitting && <Typography>Wysyłam</Typography>}
      </>
    );
  };

function Home() {
  const navigation = useAppNavigation();
  setBackFallback(() => {
    navigation.goBack();
    return true;
  });
  return <PrimaryButton onPress={() => navigation.navigate('HelpView')}>Zapłać</PrimaryButton>;
}

/**
 * Ends on the form, one step above the first screen: a single `goBack` unmounts it.
 */
async function open(options: Options = {}) {
  const view = await openGroup(
    [
      loadedScreen('MainCommonView', Home, { titleKey: null }),
      loadedScreen('HelpView', form(options)),
      loadedScreen('TodoView', () => <Typography>Co innego</Typography>, { titleKey: null }),
      unknownOutcome,
    ],
    'MainCommonView',
  );
  await press('Zapłać');
  return view;
}

const goBack = async () => {
  act(() => globalThis.simulatedDevice!.pressBack!());
  await settle();
};
const isShown = (name: string) => screen.queryByRole('button', { name }) !== null;
const answer = async (index: number, text = 'ok') => {
  answers[index]!.resolve(text);
  await settle();
};

beforeEach(() => {
  jest.useFakeTimers();
  answers = [];
});
afterEach(() => {
  // A hold left by one test would otherwise keep the screen in the next.
  releaseAll();
  jest.useRealTimers();
});

test('two presses in one task send one change, and its outcome is told once', async () => {
  await open();
  const button = screen.getByRole('button', { name: '70 zł' });
  // Within one `act` nothing is drawn between the presses, so `isSubmitting` is still false at the
  // second. Only the `underWay` ref stops it.
  act(() => {
    fireEvent.press(button);
    fireEvent.press(button);
  });
  await settle();
  expect(run).toHaveBeenCalledTimes(1);
  await answer(0);
  expect(outcome.mock.calls).toEqual([['ok', 70]]);

  await press('70 zł');
  expect(run).toHaveBeenCalledTimes(2);
});

test('a form that was opened anew hears of the same change, and sends another one after it', async () => {
  await open();
  await press('70 zł');
  await goBack();
  // A new form has empty refs, so its press gets as far as `startChange`. There it joins the
  // pending 70 instead of calling `run` again.
  await press('Zapłać');
  await press('70 zł');
  expect(run).toHaveBeenCalledTimes(1);
  await goBack();
  await press('Zapłać');
  await press('155 zł');
  expect(run).toHaveBeenCalledTimes(1);

  // The first answer lets the waiting 155 start. Nothing is told, since both forms that asked for
  // 70 have gone.
  await answer(0);
  expect(run).toHaveBeenLastCalledWith(155);
  expect(outcome).not.toHaveBeenCalled();
  await answer(1, 'paid');
  expect(outcome.mock.calls).toEqual([['paid', 155]]);
});

test('an outcome is told on the screen that asked: not elsewhere, and not once it is gone', async () => {
  await open();
  await press('70 zł');
  await press('Dalej');
  await answer(0);
  expect(outcome).not.toHaveBeenCalled();
  // The answer came while the form was covered and was kept in `untold`; regaining focus tells it.
  await goBack();
  expect(outcome).toHaveBeenCalledTimes(1);

  // Here the form itself goes before the refusal. What it left in `untold` dies with it, and the
  // form opened next has its own ref.
  await press('155 zł');
  await goBack();
  answers[1]!.reject(new Error('refused'));
  await settle();
  await press('Zapłać');
  expect(outcome).toHaveBeenCalledTimes(1);
});

test('an outcome that is still to be told gives way to no other', async () => {
  await open();
  await press('Dalej');
  act(() => sendFromBelow(70));
  await settle();
  await answer(0);
  // `underWay` is free again, but the outcome of 70 is still in `untold`, so `submit` ignores 155.
  // Sending it could overwrite an outcome that the customer has not seen.
  act(() => sendFromBelow(155));
  await settle();
  expect(run).toHaveBeenCalledTimes(1);
  await goBack();
  expect(outcome.mock.calls).toEqual([['ok', 70]]);
});

test('what opens something by itself does not call back who has turned away, also not on a return before it is there', async () => {
  await open({ whenAway: 'dropped' });
  await press('70 zł');
  await press('Dalej');
  // Losing focus already cleared `underWay`, so the first answer no longer matches a submission,
  // although the form is in front again when it comes.
  await goBack();
  await answer(0);
  expect(outcome).not.toHaveBeenCalled();
  await press('70 zł');
  await answer(1);
  expect(outcome).toHaveBeenCalledTimes(1);
});

test('where it was asked for from another screen, an outcome is told there, though not once its own has gone', async () => {
  await open({ whenAway: 'told' });
  await press('70 zł');
  await press('Dalej');
  await answer(0);
  expect(outcome).toHaveBeenCalledTimes(1);
  await goBack();
  await press('70 zł');
  // Now the form is unmounted, not covered: `isHere` is false, and even 'told' stays silent.
  await goBack();
  await answer(1);
  expect(outcome).toHaveBeenCalledTimes(1);
});

test('a change that holds keeps its screen until the outcome, and only then a link leads on', async () => {
  await open({ holds: true });
  await press('70 zł');
  await goBack();
  expect(isShown('70 zł')).toBe(true);
  // The expectation inside fixes the order: `send` tells the outcome first and releases the hold
  // after it.
  const follow = jest.fn(() => expect(outcome).toHaveBeenCalled());
  whenFree(follow);
  expect(follow).not.toHaveBeenCalled();

  await answer(0);
  expect(follow).toHaveBeenCalledTimes(1);
  await goBack();
  expect(isShown('70 zł')).toBe(false);
});

const place = 'topUps' as const;
const refusal = { status: 409, errors: [{ code: 'limit' }] };

// `find` would answer 'done' in the first case as well, but a refusal is a known outcome, so it is
// not asked. In the second, the page of text leaves the outcome unknown and `find` turns it into
// success. The last has no `ifUnknown` and fails with its own error.
test.each([
  ['a refusal is one', refusal, { place, find: () => Promise.resolve('done') }, [refusal, 70]],
  [
    'what the operator has done is done',
    '<h1>504</h1>',
    { place, find: () => Promise.resolve('done') },
    ['done', 70],
  ],
  ['what may be asked for twice has failed', new TypeError('Network request failed'), undefined, undefined],
])('%s, also when no answer came', async (_case, error, ifUnknown, told) => {
  await open({ holds: true, ifUnknown });
  await press('70 zł');
  answers[0]!.reject(error);
  await settle();
  expect(outcome.mock.calls).toEqual([told ?? [error, 70]]);
});

// A `find` that rejects counts as one that found nothing. As a place is named, the form is
// replaced by the view for unknown outcomes, and neither callback runs.
test.each([
  ['nobody can tell yet', () => Promise.resolve(undefined)],
  ['nobody can be asked', () => Promise.reject(new TypeError('Network request failed'))],
])('an order of which %s is no failure and is not offered again', async (_case, find) => {
  await open({ holds: true, ifUnknown: { place, find } });
  await press('70 zł');
  answers[0]!.reject(new TypeError('Network request failed'));
  await settle();
  expect(outcome).not.toHaveBeenCalled();
  expect(isShown('70 zł')).toBe(false);
  screen.getByRole('header', { name: 'Nie wiemy jeszcze, czy się udało' });
  screen.getByText(/zajrzyj za kilka minut do historii doładowań/);
});

test('the end of the session drops hold, lock and outcome', async () => {
  const { cache } = await open({ holds: true });
  await press('70 zł');
  // Once the cache is cleared the change is no longer kept, so its answer frees the form without
  // telling anything. The next press can then send.
  act(() => {
    releaseAll();
    cache.clear();
  });
  await answer(0);
  expect(outcome).not.toHaveBeenCalled();
  await press('70 zł');
  expect(run).toHaveBeenCalledTimes(2);
});
