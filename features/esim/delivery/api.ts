import { api, getFrom, useApiDownload, useApiQuery } from '@/core/api';

/** What a device needs to take the eSIM in. */
export interface EsimProfile {
  /** The activation code, as a device reads it from the QR code. */
  qrCodeLink?: string;
  pin?: string;
  puk?: string;
  simCardNumber?: string;
}

/** Nothing of it is kept: the codes of an earlier exchange are those of a dead card. */
export const useGetEsimProfile = (msisdn: string) =>
  useApiQuery<EsimProfile>(
    ['e-sim-profile', msisdn],
    getFrom(() => api`/api/v1/subscription/${msisdn}/e-sim/profile`),
    { enabled: msisdn !== '', gcTime: 0 },
  );

/** The same as a document. */
export const useDownloadEsimProfilePdf = (msisdn: string) =>
  useApiDownload({
    address: api`/api/v1/subscription/${msisdn}/e-sim/profile/qr`,
    fileName: encodeURIComponent(`esim${msisdn}.pdf`),
  });
