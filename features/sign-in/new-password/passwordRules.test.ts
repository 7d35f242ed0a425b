/*
 * Checks the sentence that readUnmetRules builds from the Polish texts, from no gap to three at
 * once.
 */
import { t } from '@/core/i18n';

import { readUnmetRules } from './passwordRules';

const texts = ((key: string) => t(`RegisterAccountView:${key}`)) as unknown as Parameters<
  typeof readUnmetRules
>[1];

const length = 'przynajmniej 8 znaków';
const letters = 'wielką i małą literę';
const digit = 'choć jedną cyfrę';

// Ł is outside A-Z, so 'Łabądźąć1' lacks a capital; undefined stands for no sentence.
test.each([
  ['Abcdefg1', undefined],
  ['Abcdef1', length],
  ['abcdefg1', letters],
  ['Łabądźąć1', letters],
  ['Abcdefgh', digit],
  ['abcdef1', `${length} i ${letters}`],
  ['Abcdefg', `${length} i ${digit}`],
  ['# # # # #', `${letters} i ${digit}`],
  ['', `${length}, ${letters} i ${digit}`],
])('"%s" lacks: %s', (password, missing) =>
  expect(readUnmetRules(password, texts)).toBe(missing && `Twoje hasło powinno zawierać ${missing}.`),
);
