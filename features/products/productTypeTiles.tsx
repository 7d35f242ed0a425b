import type { ReactElement } from 'react';

import {
  CallIcon,
  CircledListIcon,
  CircledPackageIcon,
  DefaultSubscriptionIcon,
  FilledPlayIcon,
  MessageIcon,
} from '@/ui-kit';

/** The kinds of products. The operator may send others, which have no tile. */
export const ProductType = {
  DATA: 'data',
  VOICE: 'voice',
  SMS_MMS: 'sms_mms',
  PROMOTIONS: 'promotions',
  ROAMING: 'roaming',
  OTHER: 'other',
  STREAMING: 'streaming',
} as const;
export type ProductType = (typeof ProductType)[keyof typeof ProductType];

export interface ProductTypeTile {
  productType: ProductType;
  icon: ReactElement;
  /** The operator's own name for the kind. */
  displayName?: string;
}

/** The kinds in the order in which screens list them. */
export const PRODUCT_TYPE_TILES: readonly ProductTypeTile[] = [
  { productType: ProductType.DATA, icon: <DefaultSubscriptionIcon /> },
  { productType: ProductType.VOICE, icon: <CallIcon /> },
  { productType: ProductType.SMS_MMS, icon: <MessageIcon /> },
  { productType: ProductType.PROMOTIONS, icon: <CircledPackageIcon /> },
  { productType: ProductType.ROAMING, icon: <CircledListIcon /> },
  { productType: ProductType.OTHER, icon: <CircledListIcon /> },
  { productType: ProductType.STREAMING, icon: <FilledPlayIcon /> },
];
