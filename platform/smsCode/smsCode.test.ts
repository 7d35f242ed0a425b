import { onSmsCode } from './index';

const mockSystem = { isAsked: false, listeners: new Set<(text: string) => void>() };

jest.mock('react-native-otp-verify', () => ({
  getOtp: () => {
    mockSystem.isAsked = true;
    return Promise.resolve(true);
  },
  addListener: (listener: (text: string) => void) => {
    mockSystem.listeners.add(listener);
    return { remove: () => mockSystem.listeners.delete(listener) };
  },
}));

/** The system passes a message on only if it was asked since the last. */
function arrive(text: string) {
  if (!mockSystem.isAsked) return;
  mockSystem.isAsked = false;
  mockSystem.listeners.forEach((listener) => listener(text));
}

test('every code is read, on the next screen too, however late it comes', () => {
  const first = jest.fn();
  const second = jest.fn();

  const stopFirst = onSmsCode(first);
  ['Kod: 1111', 'Timeout Error.', 'Kod: 2222'].forEach(arrive);
  expect(first.mock.calls).toEqual([['Kod: 1111'], ['Kod: 2222']]);

  // The next screen opens before the last one closes.
  onSmsCode(second);
  stopFirst();
  arrive('Kod: 3333');
  expect(first).toHaveBeenCalledTimes(2);
  expect(second).toHaveBeenCalledWith('Kod: 3333');
});
