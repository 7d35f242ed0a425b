/*
 * Pins down how flag values and defaults combine, for one account and across several.
 */
import { createFlagReaders } from './flagReaders';
import type { FeatureFlagEntry } from './queries';

/**
 * An undefined value leaves the entry out altogether, whereas null keeps an entry without a usable
 * value.
 */
const account = (billAccountCode: string, enabled?: FeatureFlagEntry['enabled']) => ({
  billAccountCode,
  featureFlags: enabled === undefined ? [] : [{ id: 'chat', enabled }],
});

test.each([
  [true, true],
  ['true', true],
  ['TRUE', false],
  ['false', false],
  [null, 'default'],
  [undefined, 'default'],
])('a flag sent as %p reads %p', (enabled, expected) => {
  const { checkFeature } = createFlagReaders({ accountsList: [account('1', enabled)] });
  // Trying both defaults shows whether the result follows the default or the flag itself.
  const byDefault = [true, false];
  expect(byDefault.map((value) => checkFeature('chat', '1', value))).toEqual(
    byDefault.map((value) => (expected === 'default' ? value : expected)),
  );
});

// With no accounts the default plays no part: "all" holds and "any" does not. Only a missing
// answer falls back to it.
test.each([
  ['one account lacks the flag', [account('1', true), account('2')], true, true, true],
  ['one account lacks the flag', [account('1', true), account('2')], false, false, true],
  ['it is off for one account', [account('1', true), account('2', false)], true, false, true],
  ['there is no account', [], false, true, false],
  ['there is no answer', undefined, true, true, true],
])('when %s (%p, by default %p)', (_name, accountsList, byDefault, forAll, forAny) => {
  const { checkFeature, checkFeaturesAllAccount, checkFeaturesAnyAccount } = createFlagReaders({
    accountsList,
  });
  expect(checkFeaturesAllAccount('chat', byDefault)).toBe(forAll);
  expect(checkFeaturesAnyAccount('chat', byDefault)).toBe(forAny);
  // Without an account code the check covers all accounts; an unknown code gives the default.
  expect(checkFeature('chat', undefined, byDefault)).toBe(forAll);
  expect(checkFeature('chat', 'unknown', byDefault)).toBe(byDefault);
});
