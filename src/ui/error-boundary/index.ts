export { ErrorFallback } from './ErrorFallback';
export { withErrorBoundary } from './withErrorBoundary';
