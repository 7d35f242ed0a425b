/*
 * Reads flags from the two answers, which may both still be missing; every reader then gives the
 * caller's default.
 */
import type { FeatureFlagEntry, FeatureFlagsResponse, OfflineFeatureFlagsResponse } from './queries';

function isOn(entries: FeatureFlagEntry[] | undefined, id: string, byDefault: boolean) {
  const enabled = entries?.find((entry) => entry.id === id)?.enabled;
  // Only true and the exact text "true" switch a flag on: "TRUE" is off, while null or no entry
  // gives the default.
  return enabled === undefined || enabled === null ? byDefault : enabled === true || enabled === 'true';
}

/** The ways to read a flag. An account that lacks the flag counts with the default. */
export function createFlagReaders(data?: FeatureFlagsResponse, offline?: OfflineFeatureFlagsResponse) {
  const accounts = data?.accountsList;

  // The default after ?? serves only a missing list; an empty one gives true here and false in the
  // check for any account.
  const checkFeaturesAllAccount = (id: string, byDefault: boolean) =>
    accounts?.every(({ featureFlags }) => isOn(featureFlags, id, byDefault)) ?? byDefault;

  return {
    checkFeaturesAllAccount,
    checkFeaturesAnyAccount: (id: string, byDefault: boolean) =>
      accounts?.some(({ featureFlags }) => isOn(featureFlags, id, byDefault)) ?? byDefault,
    checkFeature: (id: string, billAccountCode: string | undefined, byDefault: boolean) => {
      // An empty code counts as none.
      if (!billAccountCode) return checkFeaturesAllAccount(id, byDefault);
      const account = accounts?.find((item) => item.billAccountCode === billAccountCode);
      return isOn(account?.featureFlags, id, byDefault);
    },
    checkOfflineFlag: (id: string, byDefault: boolean) => isOn(offline?.featureFlags, id, byDefault),
  };
}
