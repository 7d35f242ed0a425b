import { useQueryClient } from '@tanstack/react-query';
import type { PropsWithChildren } from 'react';
import { ErrorBoundary, type FallbackProps } from 'react-error-boundary';

import { LoadProblem, ScrollContainer } from '@/ui-kit';

function Fault({ resetErrorBoundary }: FallbackProps) {
  const cache = useQueryClient();
  const startAgain = () => {
    cache.clear();
    resetErrorBoundary();
  };
  return (
    <ScrollContainer safeAreView>
      <LoadProblem onRetry={startAgain} />
    </ScrollContainer>
  );
}

/** The last net, below those of the screens: what stands around them all has failed, and starts again. */
export const AppNet = ({ children }: PropsWithChildren) => (
  <ErrorBoundary FallbackComponent={Fault}>{children}</ErrorBoundary>
);
