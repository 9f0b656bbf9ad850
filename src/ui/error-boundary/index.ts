export { ErrorFallback } from './ErrorFallback';
export { ScreenErrorBoundary, withErrorBoundary } from './withErrorBoundary';
