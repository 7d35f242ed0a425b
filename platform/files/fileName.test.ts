import { safeFileName } from './fileName';

test.each([
  ['Faktura%2004.pdf', 'Faktura%2004.pdf'],
  ['../../databases/RKStorage', '__.._databases_RKStorage'],
  ['..%2f..%2Fdatabases', '__.._databases'],
  ['..', '_'],
  ['a\\b\u0000.pdf', 'a_b_.pdf'],
  ['', 'file'],
])('%j is saved as %j', (name, saved) => {
  expect(safeFileName(name)).toBe(saved);
});
