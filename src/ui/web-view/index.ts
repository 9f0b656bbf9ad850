export { toHtmlText, toScriptValue } from '@/platform/pageText';
export type { WebViewHandle } from '@/platform/webView';
export type { PageMessage } from './bridge';
export { HEIGHT_MESSAGE, heightObserverScript, heightOf } from './pageHeight';
export { type PageRuns, usePageRuns } from './usePageRuns';
export { WebView, WebViewFailure, type WebViewProps, WebViewSpinner } from './WebView';
export { WebViewScreenWrapper } from './WebViewScreenWrapper';
