import { ScrollContainer, SkeletonButton, SkeletonRow, SkeletonTileWithIcon } from '@/ui-kit';

export const TariffProductSkeletons = ({ productsQuantity }: { productsQuantity: number }) =>
  Array.from({ length: productsQuantity }, (_, tile) => (
    <SkeletonTileWithIcon key={tile} marginBottom={16} />
  ));

/** Stands for any of the screens about a change of the tariff plan. */
export const TariffSkeleton = () => (
  <ScrollContainer>
    <SkeletonTileWithIcon marginBottom={24} />
    <SkeletonRow width={100} height={24} marginBottom={16} />
    <TariffProductSkeletons productsQuantity={3} />
    <SkeletonButton marginTop={16} marginBottom={16} />
    <SkeletonButton />
  </ScrollContainer>
);
