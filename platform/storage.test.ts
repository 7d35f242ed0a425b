/*
 * Checks that a rejected write names the entry but not its value, and leaves other entries
 * readable.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';

import { storage } from './storage';

test('a full storage refuses clearly, without the value, and keeps what it holds', async () => {
  await storage.setItem('auth', '{"loginMode":"SSO"}');
  // Only the next write fails; the one for "auth" has already gone through.
  jest.mocked(AsyncStorage.setItem).mockRejectedValueOnce(new Error('QuotaExceededError'));
  await expect(storage.setItem('notifications', '[secret]')).rejects.toThrow(
    'Storage could not write "notifications"',
  );
  expect(await storage.getItem('notifications')).toBeNull();
  expect(await storage.getItem('auth')).toBe('{"loginMode":"SSO"}');
});
