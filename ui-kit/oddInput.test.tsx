/*
 * Renders kit components with empty, missing or impossible input and checks that the screen around
 * them survives. The first test runs one body over a table of elements, with a neighbouring text
 * as the witness. The second covers two tiles that are given no icon.
 */
import { screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Text } from 'react-native';

import { renderInTheme } from './components/foundation/renderInTheme';
import {
  AutoCompleteInput,
  BannerRotator,
  CheckboxList,
  IconInformationTile,
  Logo,
  MailIcon,
  MultiInput,
  PinPad,
  PrimaryButton,
  RadioGroup,
  SegmentedControl,
  SimpleTile,
  SkeletonMultilineText,
  Tile,
  UnorderedList,
} from './index';

/** Answers of the operator reach the kit as they are: what the types rule out may come all the same. */
const odd = (value: unknown) => value as never;
/**
 * Stands in for required callbacks; no test here triggers or checks one.
 */
const nothing = () => undefined;
const labels = { backButtonLabel: 'Wstecz', nextButtonLabel: 'Dalej', playButtonLabel: 'Odtwarzaj' };

// A row is the ending of the test's name and the element to render. `NaN` passes as a number
// without help, whereas an unknown variant or colour needs `odd` to get past the compiler. New
// cases only need a row.
test.each<[string, ReactElement]>([
  ['a list without items', <UnorderedList key="">{[]}</UnorderedList>],
  ['a group without rows', <Tile.Group key="">{[]}</Tile.Group>],
  ['a tile without header and body', <Tile key="" />],
  ['options without an option', <RadioGroup key="">{[]}</RadioGroup>],
  ['consents without a consent', <CheckboxList key="" allowSelectAll />],
  ['segments without a segment', <SegmentedControl key="" items={[]} onSetIndex={nothing} />],
  ['no banners', <BannerRotator key="" banners={[]} {...labels} />],
  ['no suggestions', <AutoCompleteInput key="" label="Miasto" suggestionsList={null} />],
  ['a code of no length', <MultiInput key="" inputs={NaN} onSubmit={nothing} />],
  ['a PIN of no length', <PinPad key="" length={NaN} />],
  ['lines that cannot be counted', <SkeletonMultilineText key="" lines={NaN} />],
  ['a logo that does not exist', <Logo key="" variant={odd('missing')} />],
  ['an icon in no colour of the palette', <MailIcon key="" fill={odd('missing')} />],
  ['a button without a text', <PrimaryButton key="" onPress={nothing} />],
])('%s leaves the rest of the screen standing', (_name, part) => {
  // Both are siblings in one tree with no error boundary of the test's own between them, so an
  // error thrown while the part renders would take the text down too.
  renderInTheme(
    <>
      {part}
      <Text>Reszta</Text>
    </>,
  );
  expect(screen.getByText('Reszta')).toBeVisible();
});

test('tiles without their icon show their text', () => {
  renderInTheme(
    <>
      <SimpleTile>
        <Text>Internet</Text>
      </SimpleTile>
      <IconInformationTile iconPosition="left" title="Oferta" />
    </>,
  );
  // Only the texts are checked; how the space of the absent icon is laid out is left open.
  expect(screen.getByText('Internet')).toBeVisible();
  expect(screen.getByText('Oferta')).toBeVisible();
});
