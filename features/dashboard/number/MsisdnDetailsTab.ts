/** The tabs of a number's or an agreement's details. */
export const MsisdnDetailsTab = {
  INSTALLMENTS: 'Installments',
  SERVICES_PACKAGES: 'ServicesPackages',
  PAYMENTS: 'Payments',
} as const;
export type MsisdnDetailsTab = (typeof MsisdnDetailsTab)[keyof typeof MsisdnDetailsTab];
