import { fromNow } from './dates';
import type { Package, Subscription } from './types';

/** The packages of a number; the figures differ from number to number and stay the same for each. */
export function packagesOf({ msisdn, packages }: Subscription): Package[] {
  const seed = Number(msisdn) % 100;
  return (
    packages ?? [
      {
        connectionType: 'data',
        name: 'Internet',
        closestExpiryDate: fromNow(12),
        usage: {
          description: 'Internet w kraju',
          unlimited: false,
          remaining: 3 + (seed % 27),
          total: 30,
          unit: 'GB',
        },
      },
      {
        connectionType: 'voice',
        name: 'Rozmowy',
        usage: { description: 'Rozmowy w kraju', unlimited: true, remaining: 0, total: 0, unit: 'min' },
      },
      {
        connectionType: 'sms_mms',
        name: 'SMS i MMS',
        usage: {
          description: 'SMS-y i MMS-y w kraju',
          unlimited: false,
          remaining: 40 + (seed % 60),
          total: 100,
          unit: 'szt.',
        },
      },
    ]
  );
}
