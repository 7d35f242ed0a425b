/*
 * Builds the address for downloading one document and hands it to useApiDownload, with fileId and
 * fullFilename under their hyphenated query names.
 */
import { api, useApiDownload } from '@/core/api';

/**
 * fullFilename is used twice: in the query, and percent-encoded as the fileName of the download.
 */
interface ReprintFile {
  subscription: string;
  billAccountCode: string;
  fileId: string;
  fullFilename: string;
}

/** Downloads a financial document. */
export const useGetPaymentReprintDocument = ({
  subscription,
  billAccountCode,
  fileId,
  fullFilename,
}: ReprintFile) =>
  useApiDownload({
    address: api`/api/v1/payment/financial-documents/reprint?${{
      subscription,
      billAccountCode,
      'file-id': fileId,
      'full-filename': fullFilename,
    }}`,
    fileName: encodeURIComponent(fullFilename),
  });
