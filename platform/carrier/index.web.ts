/*
 * Answers with the network name that the simulated device holds.
 */
import { device } from '../simulatedDevice';

export const getCarrierName = (): Promise<string | null> => Promise.resolve(device.carrier);
