/** The kinds of products. The operator may send others, which have no tile. */
export const ProductType = {
  DATA: 'data',
  VOICE: 'voice',
  SMS_MMS: 'sms_mms',
  PROMOTIONS: 'promotions',
  ROAMING: 'roaming',
  OTHER: 'other',
  STREAMING: 'streaming',
  /** Only to ask for: no tile stands for it. */
  PAYMENTS: 'payments',
} as const;
export type ProductType = (typeof ProductType)[keyof typeof ProductType];
