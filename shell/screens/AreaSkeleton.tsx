import type { ReactNode } from 'react';

import { ScrollContainer, SkeletonRow } from '@/ui-kit';

interface AreaSkeletonProps {
  /** The widths of the headline's lines, and of those below it. */
  headline: number[];
  text?: number[];
  children: ReactNode;
}

/** The shape of a main area that is on its way: each has its own, and nothing jumps when it comes. */
export const AreaSkeleton = ({ headline, text = [], children }: AreaSkeletonProps) => (
  <ScrollContainer safeAreView noBottomInset>
    {headline.map((width) => (
      <SkeletonRow key={width} width={width} height={28} marginVertical={10} />
    ))}
    {text.map((width) => (
      <SkeletonRow key={width} width={width} height={12} marginVertical={6} />
    ))}
    {children}
  </ScrollContainer>
);
