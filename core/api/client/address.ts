import { settings } from '../../settings';

type AddressValue = string | number | boolean | Date | readonly (string | number)[];
type AddressQuery = Readonly<Record<string, AddressValue | undefined>>;

const isoTime = /^\d{4}-\d\d-\d\dT[\d:.]+Z$/;

function encode(value: AddressValue): string {
  if (value instanceof Date) return value.toISOString();
  if (typeof value === 'object') return value.map(encode).join(',');
  const text = String(value);
  return isoTime.test(text) ? text : encodeURIComponent(text);
}

const encodeQuery = (query: AddressQuery) =>
  Object.entries(query)
    .flatMap(([name, value]) => (value === undefined ? [] : `${encodeURIComponent(name)}=${encode(value)}`))
    .join('&');

const isQuery = (value: AddressValue | AddressQuery): value is AddressQuery =>
  typeof value === 'object' && !Array.isArray(value) && !(value instanceof Date);

/** The address of a path that goes out as it came, such as the link to a next page. */
export const apiAddress = (path: string) => settings.apiUrl + path;

/**
 * The address of an endpoint: api`/api/v1/subscription/${msisdn}/products?${{ productType }}`.
 * Every value is encoded; lists are joined by commas; of a record, absent values are left out.
 */
export function api(parts: TemplateStringsArray, ...values: (AddressValue | AddressQuery)[]) {
  return parts.reduce((address, part, i) => {
    const value = values[i - 1] ?? '';
    // No encoding keeps these two from being read as steps through the path.
    if ((value === '.' || value === '..') && !address.includes('?')) {
      throw new Error('A path cannot hold this value');
    }
    if (!isQuery(value)) return address + encode(value) + part;
    const query = encodeQuery(value);
    return (query === '' ? address.replace(/[?&]$/, '') : address + query) + part;
  }, settings.apiUrl);
}

/** An agreement's id as paths carry it. */
export const convertSlashesToUnderscores = <T extends string | undefined>(text: T) =>
  text?.replaceAll('/', '_') as T;
