import { device } from '../simulatedDevice';
import { request } from './index.web';

const send = jest.fn<Promise<Response>, [string, RequestInit?]>();
beforeEach(() => {
  device.connection = 'wifi';
  globalThis.fetch = send as typeof fetch;
  send.mockResolvedValue(new Response('yes'));
});

const LOST = 'Network request failed';

test('an answer comes through as it is', async () => {
  expect(await (await request('/api', { method: 'POST' })).text()).toBe('yes');
  expect(send).toHaveBeenCalledWith('/api', { method: 'POST' });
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

test('a request that nobody answers is lost after half a minute', async () => {
  jest.useFakeTimers();
  send.mockReturnValue(new Promise(() => undefined));
  const answer = request('/api');
  jest.advanceTimersByTime(30_000);
  await expect(answer).rejects.toThrow(LOST);
  jest.useRealTimers();
});

test('a connection that goes while the answer is under way loses it', async () => {
  send.mockImplementation(() => {
    device.connection = 'none';
    return Promise.resolve(new Response('yes'));
  });
  await expect(request('/api')).rejects.toThrow(LOST);
});

test('a request that the app itself gave up is no lost connection', async () => {
  const given = new AbortController();
  send.mockImplementation(() => {
    given.abort();
    return Promise.reject(new DOMException('Aborted', 'AbortError'));
  });
  await expect(request('/api', { signal: given.signal })).rejects.toThrow('Aborted');
});

test('a connection that breaks off in the middle of the answer is lost, too; an unreadable answer is not', async () => {
  const half = new ReadableStream({ start: (stream) => stream.error(new TypeError('terminated')) });
  send.mockResolvedValueOnce(new Response(half));
  await expect((await request('/api')).json()).rejects.toThrow(LOST);
  await expect((await request('/api')).json()).rejects.toMatchObject({ name: 'SyntaxError' });
});
