import { downloadFile } from '@/platform/files';

import { appendAppInfoHeaders, ensureAuthenticated } from './decorators';
import { maskAddress } from './maskSecrets';

interface Download {
  address: string;
  fileName: string;
}

/**
 * Saves a file of the operator on the device. The result tells the HTTP status; a refusal is no rejection.
 * `onUnauthorized` runs when the token is refused.
 */
export function useApiDownload<TVariables>(
  describe: (variables: TVariables) => Download,
  onUnauthorized?: () => void,
) {
  const run = async (variables: TVariables) => {
    const { address, fileName } = describe(variables);
    console.info('Request: ', maskAddress(address));
    const download = appendAppInfoHeaders((_context, _variables, headers) =>
      downloadFile(address, headers, fileName),
    );
    return ensureAuthenticated([address], download, onUnauthorized)(null, null, {});
  };
  return { key: ['download'], run };
}
