import type { MsisdnPackage } from '@/core/api';

const TWO_DAYS = 48 * 60 * 60 * 1000;

/** Whether a package ran out within the last two days. */
export function isExpireDate({ closestExpiryDate }: Partial<MsisdnPackage> = {}) {
  const age = closestExpiryDate ? Date.now() - Date.parse(closestExpiryDate) : 0;
  return age > 0 && age < TWO_DAYS;
}
