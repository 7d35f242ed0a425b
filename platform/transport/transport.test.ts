/*
 * Runs the browser's request against a mocked fetch and checks how it ends. An answer passes
 * through unchanged, while a missing connection, a failed fetch, thirty seconds without a complete
 * answer or a loss on the way all become the same error. The app's own abort and a parsing error
 * keep their identity. The simulated device's connection is state that the tests share.
 */
import * as network from '@/platform/network';

import { device } from '../simulatedDevice';
import { request } from './index.web';

const send = jest.fn<Promise<Response>, [string, RequestInit?]>();
beforeEach(() => {
  // Some tests leave the connection at 'none', so each starts by restoring it.
  device.connection = 'wifi';
  globalThis.fetch = send as typeof fetch;
  // A body can be read only once, so each test gets a fresh answer.
  send.mockResolvedValue(new Response('yes'));
});

const LOST = 'Network request failed';

test('an answer comes through as it is', async () => {
  expect(await (await request('/api', { method: 'POST' })).text()).toBe('yes');
  expect(send).toHaveBeenCalledWith('/api', expect.objectContaining({ method: 'POST' }));
});

test('without a connection nothing is sent', async () => {
  device.connection = 'none';
  await expect(request('/api')).rejects.toThrow(LOST);
  expect(send).not.toHaveBeenCalled();
});

test("the browser's own words for a lost connection are replaced", async () => {
  send.mockRejectedValue(new TypeError('Failed to fetch'));
  await expect(request('/api')).rejects.toThrow(LOST);
});

describe('after half a minute', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  test('a request that nobody answers is lost', async () => {
    send.mockReturnValue(new Promise(() => undefined));
    const answer = request('/api');
    jest.advanceTimersByTime(30_000);
    await expect(answer).rejects.toThrow(LOST);
    // Running out of time also aborts the signal handed to fetch, not just the caller's promise.
    expect(send.mock.lastCall![1]!.signal!.aborted).toBe(true);
  });

  test('an answer that stopped halfway is lost, too', async () => {
    send.mockResolvedValue(new Response(new ReadableStream({ start: (stream) => stream.enqueue('{"a":') })));
    const text = (await request('/api')).text();
    jest.advanceTimersByTime(30_000);
    await expect(text).rejects.toThrow(LOST);
  });

  test('an answer that was read keeps no timer', async () => {
    // The arrival of the response leaves the timer running; only the end of the reading clears it.
    await (await request('/api')).text();
    expect(jest.getTimerCount()).toBe(0);
  });

  test('an answer that nobody reads no longer listens to the network', async () => {
    const stopListening = jest.fn();
    jest.spyOn(network, 'onNetworkChange').mockReturnValueOnce(stopListening);
    await request('/api');
    // With no reading to settle the request, the timer is what ends the watch on the network.
    jest.advanceTimersByTime(30_000);
    expect(stopListening).toHaveBeenCalled();
  });
});

test('a connection that goes while the answer is under way loses it', async () => {
  send.mockImplementation(() => {
    // The check before sending has passed by now, so the loss happens while fetch is under way.
    device.connection = 'none';
    return Promise.resolve(new Response('yes'));
  });
  await expect(request('/api')).rejects.toThrow(LOST);
});

test.each([
  ['a request that waits', new Promise<Response>(() => undefined)],
  ['an answer that stopped halfway', Promise.resolve(new Response(new ReadableStream()))],
])('%s ends with the connection', async (_what, answer) => {
  send.mockReturnValue(answer);
  const text = request('/api').then((response) => response.text());
  // The watcher starts from 'none' and counts a loss only after hearing of another state, so the
  // connection does not go at once.
  await Promise.resolve();
  device.connection = 'none';
  await expect(text).rejects.toThrow(LOST);
});

test('a request that the app itself gave up is no lost connection', async () => {
  const given = new AbortController();
  send.mockImplementation(() => {
    // Aborted before the rejection, the caller's signal makes the error count as the app's own,
    // and it is rethrown as it is.
    given.abort();
    return Promise.reject(new DOMException('Aborted', 'AbortError'));
  });
  await expect(request('/api', { signal: given.signal })).rejects.toThrow('Aborted');
});

test('a connection that breaks off in the middle of the answer is lost, too; an unreadable answer is not', async () => {
  const half = new ReadableStream({ start: (stream) => stream.error(new TypeError('terminated')) });
  send.mockResolvedValueOnce(new Response(half));
  await expect((await request('/api')).json()).rejects.toThrow(LOST);
  // The second request gets the default "yes", which is not JSON: the SyntaxError passes through
  // unchanged.
  await expect((await request('/api')).json()).rejects.toMatchObject({ name: 'SyntaxError' });
});
