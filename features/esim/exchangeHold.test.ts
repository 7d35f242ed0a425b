/*
 * Checks that renewing a hold lets no waiting link through and that ending it does, once.
 */
import * as backButton from '@/platform/backButton';
import { whenFree } from '@/shell/navigation';

import { endExchangeHold, holdExchange } from './exchangeHold';

test('from the order to the delivery nothing lets go', () => {
  jest.useFakeTimers();
  const guards = jest.spyOn(backButton, 'guardPage');
  const link = jest.fn();
  holdExchange();
  whenFree(link);
  // Released before its successor began, the first hold would let the link go here.
  holdExchange();
  expect(guards).toHaveBeenCalledTimes(2);
  expect(link).not.toHaveBeenCalled();
  endExchangeHold();
  jest.runAllTimers();
  expect(link).toHaveBeenCalledTimes(1);
});
