import { downloadFile } from '@/platform/files';

import { appendAppInfoHeaders, ensureAuthenticated } from './decorators';
import { maskAddress } from './maskSecrets';

interface Download {
  address: string;
  fileName: string;
}

const UNAUTHORIZED = 401;

/**
 * Saves a file of the operator on the device, beside others that are on their way. The result tells the HTTP status: a refusal is no rejection, unless it is
 * the token that is refused.
 */
export function useApiDownload({ address, fileName }: Download) {
  const run = async () => {
    console.info('Request: ', maskAddress(address));
    const download = appendAppInfoHeaders(async (_context, _variables, headers) => {
      const file = await downloadFile(address, headers, fileName);
      // eslint-disable-next-line @typescript-eslint/only-throw-error -- in the form of the operator's own refusals
      if (file.status === UNAUTHORIZED) throw { status: file.status };
      return file;
    });
    return ensureAuthenticated([address], download)(null, null, {});
  };
  return { key: ['download', address], run };
}
