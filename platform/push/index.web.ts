/*
 * Gives the app its push functions in a browser, played by the simulated device. Listeners share
 * the stream behind onPush and are passed only the messages that arrived in their way; permission
 * and starting message are read from the device. Outside the simulation, listeners hear nothing
 * and asking for a token fails.
 */
import { randomUUID } from '@/platform/random';

import { device, isSimulated, type PushArrival } from '../simulatedDevice';
import { storage } from '../storage';
import { onPush } from './pushStream';
import type { MessageListener, PushPermission, RemoteMessage } from './types';

export type { MessageListener, PushPermission, RemoteMessage } from './types';

const TOKEN = 'push-token';
const nothing = () => undefined;

/**
 * Outside the simulation no stream is opened, yet the caller still gets a function to stop with.
 */
const on = (wanted: PushArrival, listener: MessageListener) =>
  isSimulated ? onPush(({ message, arrival }) => arrival === wanted && listener(message)) : nothing;

export const registerForMessages = (): Promise<void> => Promise.resolve();

/** One token for each browser, as a phone has it; without the simulated device there is no push service. */
export async function getPushToken(): Promise<string> {
  if (!isSimulated) throw new Error('This browser receives no push messages');
  const kept = await storage.getItem(TOKEN);
  if (kept) return kept;
  const token = randomUUID();
  // Stored before it is handed out: if the write is rejected, the caller gets no token.
  await storage.setItem(TOKEN, token);
  return token;
}

export const onTokenRefresh = (_listener: (token: string) => void): (() => void) => nothing;

export const onMessage = (listener: MessageListener): (() => void) => on('foreground', listener);

export const onMessageOpened = (listener: MessageListener): (() => void) => on('tapped', listener);

export const getInitialMessage = (): Promise<RemoteMessage | null> => Promise.resolve(device.startedBy);

/**
 * The function to stop is dropped, so inside the simulation this listener stays, and with it the
 * shared connection.
 */
export const setBackgroundMessageHandler = (handler: (message: RemoteMessage) => Promise<void>): void =>
  void on('background', (message) => void handler(message));

export const getPermission = (): Promise<PushPermission> => Promise.resolve(device.pushPermission);

export const requestPermission = (): Promise<PushPermission> => Promise.resolve(device.pushPermission);
