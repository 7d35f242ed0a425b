/*
 * Hands the listener each text message of the simulated device, until the returned function is
 * called.
 */
import { onDeviceEvent } from '../simulatedDevice';

export const onSmsCode = (listener: (text: string) => void): (() => void) => onDeviceEvent('sms', listener);
