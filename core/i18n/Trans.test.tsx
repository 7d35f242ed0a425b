/*
 * Calls Trans as a plain function and compares the array it returns, which works because the
 * component uses no hooks. The cases cover tagged runs, a fallback text and a key without any
 * text.
 */
import { View } from 'react-native';

import { Trans } from './Trans';

/**
 * The position matters: tag 0 gets the first element, tag 1 the second. Their own keys do not
 * survive, because Trans puts the position of the run in their place, hence the keys 1 and 3
 * below.
 */
const components = [<View key="amount" testID="amount" />, <View key="unit" testID="unit" />];

test('hands each tagged run to its component, with the values as they are', () => {
  // A value that looks like a tag must stay text. Trans cuts the text into runs before it fills in
  // the values, so '<1>3</1>' is never split.
  const values = { remaining: '<1>3</1>', unit: 'GB' };
  expect(Trans({ i18nKey: 'Usage', ns: 'MsisdnDetailsView', values, components })).toEqual([
    'Pozostało ',
    <View key="1" testID="amount">
      {'<1>3</1>'}
    </View>,
    ' ',
    <View key="3" testID="unit">
      {'GB'}
    </View>,
  ]);
});

test('shows the text of the screen, or the key itself, for a key that the namespace lacks', () => {
  expect(Trans({ i18nKey: 'Usage', components, children: 'Użyto {{used}}', values: { used: 3 } })).toEqual([
    'Użyto 3',
  ]);
  // Without children the key serves as the text, and its tags are still cut out. No component
  // stands at position 0, so the inner text is returned bare.
  expect(Trans({ i18nKey: '<0>Uwaga:</0> ważne', components: [] })).toEqual(['Uwaga:', ' ważne']);
});
