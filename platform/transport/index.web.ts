import { device } from '../simulatedDevice';
import { inTime } from './inTime';

/** The simulated connection can go at any time: before the request, or while the answer is under way. */
async function send(url: string, options: RequestInit) {
  const check = () => {
    if (device.connection === 'none') throw new Error('No connection');
  };
  check();
  const response = await fetch(url, options);
  check();
  return response;
}

export const request = (url: string, options?: RequestInit): Promise<Response> =>
  inTime((own) => send(url, own), options);
