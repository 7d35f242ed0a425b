/*
 * Checks which blanks `keepTogether` holds. In the expected texts an underscore stands for a blank
 * at which no line may end.
 */
import type { ReactElement } from 'react';

import { keepTogether } from './keepTogether';

// Words are joined only in texts above 21 characters: 'Z domu do pracy' has 15 and stays as it is,
// while the number '600 300 101' is joined at any length.
test.each([
  ['Zapoznaj się z dokumentami i zgodami', 'Zapoznaj się z_dokumentami i_zgodami'],
  ['W domu i w pracy (z dojazdem)', 'W_domu i_w_pracy (z_dojazdem)'],
  ['Kraków jest bardzo dużym miastem', 'Kraków jest bardzo dużym miastem'],
  ['Zarządzasz numerem 600 300 101, dziś', 'Zarządzasz numerem 600_300_101, dziś'],
  ['Kod wysłany na +48 *** *** 101', 'Kod wysłany na +48 ***_***_101'],
  ['61 1090 1014 0000 0712 0001 0010', '61 1090 1014 0000 0712 0001 0010'],
  ['Pozostało 50,00 zł z 60,00 zł', 'Pozostało 50,00_zł z_60,00_zł'],
  ['Podaj nowy Zorvo Kod 5', 'Podaj nowy Zorvo Kod_5'],
  ['600 300 101', '600_300_101'],
  ['Z domu do pracy', 'Z domu do pracy'],
])('%s', (text, set) => {
  // In a browser an element holds what stays together.
  const parts = [keepTogether(text)].flat() as (string | ReactElement<{ children: string }>)[];
  // Only blanks inside an element become underscores; those in plain strings stay.
  const marked = parts.map((part) =>
    typeof part === 'string' ? part : part.props.children.replaceAll(' ', '_'),
  );
  expect(marked.join('')).toBe(set);
});
