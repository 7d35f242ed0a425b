import { Column, SkeletonButton, SkeletonInPlace, SkeletonRow } from '@/ui-kit';

import { PlaceOfDebt } from './PlaceOfDebt';

/** In the place of the balance, until it has come. */
export const BalanceSkeleton = () => (
  <PlaceOfDebt>
    <SkeletonInPlace flex={1} />
    <SkeletonButton marginTop={16} />
  </PlaceOfDebt>
);

/** The shape of what most customers have: bills to pay, under a heading. */
export const PaySectionSkeleton = () => (
  <Column marginBottom={24}>
    <SkeletonRow width={250} height={12} marginTop={6} marginBottom={10} />
    <BalanceSkeleton />
  </Column>
);
