/*
 * Delivers simulated push messages to usePushRefresh and checks which cached topics become stale.
 */
import { act } from '@testing-library/react-native';

import { topics } from '@/core/api';
import { renderScreen } from '@/test/renderScreen';

import { usePushRefresh } from './usePushRefresh';

const Listening = () => {
  usePushRefresh();
  return null;
};

test.each([
  ['payment', ['money']],
  ['product_change', ['money', 'products']],
  ['news', []],
])('a message about a %s makes stale %j', (operation, expected) => {
  const { cache } = renderScreen(<Listening />);
  const names = Object.keys(topics);
  // Each topic needs an entry first, since a query that is not in the cache has no state to
  // inspect.
  names.forEach((topic) => cache.setQueryData([topic, 'answer'], 1));
  act(() => globalThis.simulatedDevice?.receivePush?.({ messageId: operation, data: { operation } }));
  // Filtering keeps the order of topics, which toEqual compares too.
  const stale = names.filter((topic) => cache.getQueryState([topic, 'answer'])?.isInvalidated);
  expect(stale).toEqual(expected);
});
