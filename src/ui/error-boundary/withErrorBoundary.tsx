import type { ComponentType, ErrorInfo, ReactNode } from 'react';
import { captureException } from '@/kit/reporting';
import { isWebApp } from '@/kit/runMode';
import { ErrorBoundary } from '@/kit/ui';
import { ErrorFallback } from './ErrorFallback';

/** What fails while rendering shows an error view in its place; the rest of the app goes on. */
export function ScreenErrorBoundary({ children }: { children: ReactNode }) {
  return (
    <ErrorBoundary FallbackComponent={ErrorFallback} onError={report}>
      {children}
    </ErrorBoundary>
  );
}

/** For a part of a screen. Whole screens get their boundary from the navigators. */
export function withErrorBoundary<Props extends object>(Screen: ComponentType<Props>) {
  return function GuardedScreen(props: Props) {
    return (
      <ScreenErrorBoundary>
        <Screen {...props} />
      </ScreenErrorBoundary>
    );
  };
}

function report(error: unknown, { componentStack }: ErrorInfo) {
  if (!isWebApp) captureException(error, { extra: { componentStack: componentStack ?? '' } });
}
