/*
 * Checks text lookup from the bound function down to the filled-in result: which namespace a key
 * belongs to, which Polish plural form a count takes, and what becomes of placeholders and whole
 * groups. The lookups read one module-level table of texts, so the tests share it. The last checks
 * cover starting with another language and the completeness of the resources themselves.
 */
import { splitRuns } from './splitRuns';
import { startI18n } from './startI18n';
import { TranslationResources } from './TranslationResources';
import { t, useTranslation } from './useTranslation';

const tProduct = useTranslation('ProductActivationStatusView').t;

// The last digit decides unless the last two are 12 to 14: 22 takes the second form, but 112 ends
// in 12 and takes the third. 1.5 matches no whole digit, so it takes the third too.
test.each([
  [1, 'miesiąc'],
  [22, 'miesiące'],
  [104, 'miesiące'],
  [0, 'miesięcy'],
  [12, 'miesięcy'],
  [112, 'miesięcy'],
  [1.5, 'miesięcy'],
])('%d %s', (count, text) => expect(t('Period.Unit.Month', { count })).toBe(text));

test('a text without plural forms shows the count', () => {
  // 25 asks for the form "_2"; with none there, the lookup falls back to the bare key, and the
  // count still fills its placeholder.
  expect(tProduct('Product.Info.AfterDiscount', { count: 25 })).toBe('Później 25 zł co ');
});

test('finds the namespace in the key, in the options, or takes the bound one', () => {
  expect(tProduct('ViewTitles:Security')).toBe('Bezpieczeństwo');
  expect(tProduct('Period.Unit.Day', { ns: 'common', count: 2 })).toBe('dni');
  expect(tProduct('Copy' as string)).toBe('Copy');
  expect(tProduct('Copy', '')).toBe('');
  // "Uwaga" looks like a prefix but names no namespace, so the whole text stays the key and comes
  // back unchanged.
  expect(t('Uwaga: ważne' as string)).toBe('Uwaga: ważne');
});

test('fills placeholders as the values are, and shows none that has no value', () => {
  const { t: tDevice } = useTranslation('TrustedDevicesDetailsView');
  // Values go in without HTML escaping.
  expect(tDevice('LogoutButton.Mobile', { deviceName: '<b>"A&B"</b>' })).toBe('Wyloguj się z <b>"A&B"</b>');
  expect(tDevice('LogoutButton.Mobile')).toBe('Wyloguj się z ');
});

test('reads a group whole, in its order', () => {
  const { t: tExchange } = useTranslation('ReplaceEsimCardView');
  const items = tExchange('RequirementsItems', { returnObjects: true });
  expect(Object.keys(items)).toEqual(['simDevice', 'esimDevice', 'pesel']);
  expect(items.pesel).toContain('PESEL');
});

test('splits a text at its numbered tags', () => {
  expect(splitRuns('Pozostało <0>3</0> <1>GB</1>')).toEqual([
    { text: 'Pozostało ' },
    { tag: 0, text: '3' },
    { text: ' ' },
    { tag: 1, text: 'GB' },
  ]);
});

test('a device in another language gets the Polish texts', async () => {
  await startI18n({ language: 'EN' });
  expect(t('ViewTitles:Security')).toBe('Bezpieczeństwo');
  await expect(startI18n({ resources: {} })).rejects.toThrow('No texts');
});

test('no text is missing, and every plural has all its forms', () => {
  const broken = Object.entries(TranslationResources).flatMap(([namespace, texts]) =>
    Object.entries<string>(texts)
      .filter(([key, text]) => {
        // "Month_0" demands "Month_1" and "Month_2" in the same namespace.
        const others = key.endsWith('_0') ? [`${key.slice(0, -1)}1`, `${key.slice(0, -1)}2`] : [];
        return text === '' || others.some((other) => !(other in texts));
      })
      .map(([key]) => `${namespace}:${key}`),
  );
  expect(broken).toEqual([]);
});

test('a phone number in a sentence stays on one line', () => {
  // The spaces are replaced after the placeholders are filled, so numbers passed as values are
  // covered too.
  expect(t('PrepaidTopUpBackView:Subtitle', { msisdn: '600 100 101' })).toContain('600\u00a0100\u00a0101 ');
});
