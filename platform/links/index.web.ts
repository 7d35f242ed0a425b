/*
 * Hands out the link that was taken when the page loaded, and passes on the simulated device's
 * link events.
 */
import { onDeviceEvent } from '../simulatedDevice';
import { initialLink } from './initialLink';

export const getInitialLink = (): Promise<string | null> => Promise.resolve(initialLink);

export const onLink = (listener: (link: string) => void): (() => void) => onDeviceEvent('link', listener);
