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

/** For errors outside all screens, which have boundaries of their own. Trying again starts with an empty data cache. */
export const AppErrorBoundary = ({ children }: PropsWithChildren) => (
  <ErrorBoundary FallbackComponent={Fault}>{children}</ErrorBoundary>
);
