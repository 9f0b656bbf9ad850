import type { ComponentType, ErrorInfo } from 'react';
import { captureException } from '@/kit/reporting';
import { isWebApp } from '@/kit/runMode';
import { ErrorBoundary } from '@/kit/ui';
import { ErrorFallback } from './ErrorFallback';

/** A screen that fails while drawing shows an error view; the rest of the app goes on. */
export function withErrorBoundary<Props extends object>(Screen: ComponentType<Props>) {
  return function GuardedScreen(props: Props) {
    return (
      <ErrorBoundary FallbackComponent={ErrorFallback} onError={report}>
        <Screen {...props} />
      </ErrorBoundary>
    );
  };
}

function report(error: unknown, { componentStack }: ErrorInfo) {
  if (!isWebApp) captureException(error, { extra: { componentStack: componentStack ?? '' } });
}
