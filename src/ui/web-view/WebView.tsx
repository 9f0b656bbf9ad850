import { type ReactNode, useState } from 'react';
import { ActivityIndicator } from 'react-native';
import { useRazoruzuTranslation } from '@/app/i18n';
import { useBackground } from '@/kit/background';
import { useIsFocused } from '@/kit/focus';
import { cn } from '@/kit/styles';
import { Box, Text } from '@/kit/ui';
import { PlatformWebView, type PlatformWebViewProps } from '@/platform/webView';
import { LoadingFailed } from '../status';
import { Colors } from '../theme';
import { deliverMessage, type MessageHandlers, type NameOfMessage } from './bridge';
import { HEIGHT_MESSAGE, heightOf, OWN_HEIGHT_SCRIPT } from './pageHeight';
import { type PageRuns, usePageRuns } from './usePageRuns';

export interface WebViewProps extends Omit<PlatformWebViewProps, 'onText' | 'onCrash'> {
  /** What to do for each message of the page, by its `type` unless `nameOf` says otherwise. */
  messages?: MessageHandlers;
  nameOf?: NameOfMessage;
  /** For a page that should speak only JSON, and has not. */
  onUnreadable?: (error: unknown) => void;
  /** "content" follows the page. Without a height the view takes the room that is left. */
  height?: number | 'content';
  /** Gets the page's height, at first and at each change. */
  onHeight?: (height: number) => void;
  /** Covers the view until its first load has ended. */
  loading?: ReactNode;
  /** What to say in place of a page that cannot be shown, over the way to try again. */
  failedTitle?: string;
  /**
   * For a caller that restarts other things together with the page: it creates the runs, and puts
   * `run` into their `key`.
   */
  runs?: PageRuns;
  className?: string;
  testID?: string;
}

/** Room for the loading view, and for a page that cannot be measured. */
const UNMEASURED_HEIGHT = 400;

/** The page's own text says what is wrong with a request. A server that has failed says nothing. */
const isServerFailure = (status: number) => status >= 500;

/** A page that cannot be shown can be asked for again. One that Android has ended opens anew. */
export function WebView({ onUnreadable, failedTitle, runs: callersRuns, ...props }: WebViewProps) {
  const { messages = {}, nameOf, height, onHeight, loading, className, testID, ...page } = props;
  const { t } = useRazoruzuTranslation();
  const ownRuns = usePageRuns();
  const { run, hasFailed, onFailure, onCrash, retry } = callersRuns ?? ownRuns;
  const [loadedRun, setLoadedRun] = useState<number>();
  const [contentHeight, setContentHeight] = useState(UNMEASURED_HEIGHT);
  const isMeasured = height === 'content' || onHeight !== undefined;
  const [isInBackground, isFocused] = [useBackground(), useIsFocused()];
  // Android hides the page of a covered screen as well, and a hidden page has left (see
  // `leavesInBackground`).
  const isAway = page.leavesInBackground === true && (isInBackground || !isFocused);
  if (isAway && loadedRun !== undefined) setLoadedRun(undefined);

  function hear(text: string) {
    deliverMessage(text, messages, nameOf, onUnreadable);
    if (!isMeasured) return;
    deliverMessage(text, {
      // Not a method: the React Compiler drops the brackets from a method's computed name.
      [HEIGHT_MESSAGE]: (message) => {
        const measured = heightOf(message);
        if (!measured) return;
        setContentHeight(measured);
        onHeight?.(measured);
      },
    });
  }

  if (hasFailed) {
    return (
      <Box
        className={cn(
          'justify-center bg-background p-4',
          height === undefined && 'grow',
          className,
        )}
        style={typeof height === 'number' && { minHeight: height }}
        testID={testID}
      >
        <LoadingFailed title={failedTitle ?? t('sb_base:webView.loadingFailed')} onRetry={retry} />
      </Box>
    );
  }
  return (
    <Box
      className={cn('overflow-hidden bg-background', height === undefined && 'grow', className)}
      style={height !== undefined && { height: height === 'content' ? contentHeight : height }}
      testID={testID}
    >
      {!isAway && (
        <PlatformWebView
          key={run}
          scrolls={!isMeasured}
          {...page}
          script={isMeasured ? `${OWN_HEIGHT_SCRIPT};\n${page.script ?? ''}` : page.script}
          onText={hear}
          onLoad={() => {
            setLoadedRun(run);
            page.onLoad?.();
          }}
          onError={(error) => {
            onFailure();
            page.onError?.(error);
          }}
          onHttpError={(status) => {
            if (isServerFailure(status)) onFailure();
            page.onHttpError?.(status);
          }}
          onCrash={onCrash}
        />
      )}
      {loadedRun !== run && !!loading && (
        <Box className="absolute inset-0 bg-background">{loading}</Box>
      )}
    </Box>
  );
}

/** The usual `loading` view. */
export function WebViewSpinner() {
  const { t } = useRazoruzuTranslation();
  return (
    <Box className="flex-1 justify-center" testID="web-view-loading">
      <ActivityIndicator color={Colors.brandYellow} aria-label={t('sb_base:webView.loading')} />
    </Box>
  );
}

/** Stands in place of a page that cannot be shown. */
export function WebViewFailure() {
  const { t } = useRazoruzuTranslation();
  return (
    <Box className="absolute inset-0 justify-center bg-background p-4">
      <Text className="text-center text-base-100">{t('sb_base:webView.failed')}</Text>
    </Box>
  );
}
