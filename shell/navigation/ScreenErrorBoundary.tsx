import { useQueryClient } from '@tanstack/react-query';
import { useState, type ErrorInfo, type PropsWithChildren } from 'react';
import { ErrorBoundary, type FallbackProps } from 'react-error-boundary';

import { LoadFailed } from '../screens/LoadFailed';
import { InSight } from './InSight';

/** What failed and where. Its message could hold what the screen was to show. */
const log = (error: unknown, { componentStack }: ErrorInfo) =>
  console.error(
    'A screen could not be drawn:',
    error instanceof Error ? error.name : typeof error,
    componentStack?.split('\n').slice(0, 6).join('\n'),
  );

/** An answer that cannot be drawn is asked for again, before the screen is. */
function Fault({ resetErrorBoundary }: FallbackProps) {
  const cache = useQueryClient();
  const [isWaiting, setWaiting] = useState(false);
  const retry = async () => {
    setWaiting(true);
    cache.removeQueries({ type: 'inactive' });
    await cache.refetchQueries({ type: 'active' });
    resetErrorBoundary();
  };
  return <LoadFailed isWaiting={isWaiting} onRetry={() => void retry()} />;
}

/** A screen that throws while it is drawn gives way to the load error; header, menu and session stay. */
export const ScreenErrorBoundary = ({ children }: PropsWithChildren) => (
  <InSight>
    <ErrorBoundary FallbackComponent={Fault} onError={log}>
      {children}
    </ErrorBoundary>
  </InSight>
);
