/*
 * Runs sample texts against the shared patterns, picked by name, and checks whether the whole text
 * is taken or refused.
 */
import { CommonRegexps } from './CommonRegexps';

// The key type makes a misspelt pattern name a type error. The patterns carry no g flag, so test()
// keeps no position between rows and their order does not matter.
test.each<[keyof typeof CommonRegexps, string, boolean]>([
  ['EMAIL_REGEXP', 'anna@example.com', true],
  ['EMAIL_REGEXP', 'anna.maria+tarvik@poczta.example.com', true],
  ['EMAIL_REGEXP', 'łucja@example.pl', true],
  ['EMAIL_REGEXP', '"anna maria"@example.com', true],
  ['EMAIL_REGEXP', 'anna@[192.168.0.1]', true],
  ['EMAIL_REGEXP', '', false],
  ['EMAIL_REGEXP', 'anna', false],
  ['EMAIL_REGEXP', 'anna@example', false],
  ['EMAIL_REGEXP', 'anna@example.p', false],
  ['EMAIL_REGEXP', 'anna..maria@example.com', false],
  ['EMAIL_REGEXP', 'anna.@example.com', false],
  ['EMAIL_REGEXP', ' anna@example.com', false],
  ['EMAIL_REGEXP', 'anna@example.com, jan@example.com', false],
  ['POST_CODE_REGEXP', '00-950', true],
  ['POST_CODE_REGEXP', '00950', false],
  ['POST_CODE_REGEXP', '0-950', false],
  ['POST_CODE_REGEXP', '00-9500', false],
  ['POST_CODE_PARTIAL_REGEXP', '00-', true],
  ['POST_CODE_PARTIAL_REGEXP', '00-9', true],
  ['POST_CODE_PARTIAL_REGEXP', '00', false],
])('%s takes "%s": %p', (name, text, taken) => expect(CommonRegexps[name].test(text)).toBe(taken));
