import { TranslationResources } from '../core/i18n/TranslationResources';
import { setResources } from '../core/i18n/translate';

setResources(TranslationResources);

jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
// The real provider draws its children only after a native measurement, which never comes in Jest.
jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);
// Jest draws with the phone's `Animated`: without the native driver, each of its frames would draw in the middle of a test.
jest.mock('../platform/animation/index.web', () => ({
  ...jest.requireActual<object>('../platform/animation/index.web'),
  hasNativeDriver: true,
}));
// Signs that nobody sees keep "e-mail" and "5 stycznia" in one line. Tests name what a person reads.
jest.mock('../ui-kit/components/foundation/text/wholeWords', () => ({
  wholeWords: (text: string) => text,
}));
jest.mock('../core/format/lines', () => ({ inGoodLines: (text: string) => text }));
// Requests and answers are logged: a thousand lines that nobody reads. Warnings and errors stay.
console.info = () => undefined;
// Some routes are given functions; none of them is ever stored.
const { warn } = console;
console.warn = (...words: unknown[]) => {
  if (!String(words[0]).startsWith('Non-serializable values')) warn(...words);
};
