import { type ReactNode, useState } from 'react';
import { ActivityIndicator } from 'react-native';
import { useRazoruzuTranslation } from '@/app/i18n';
import { useBackground } from '@/kit/background';
import { cn } from '@/kit/styles';
import { Box, Text } from '@/kit/ui';
import { PlatformWebView, type PlatformWebViewProps } from '@/platform/webView';
import { Colors } from '../theme';
import { deliverMessage, type MessageHandlers, type NameOfMessage } from './bridge';
import { HEIGHT_MESSAGE, heightOf, OWN_HEIGHT_SCRIPT } from './pageHeight';
import { useCrashes } from './useCrashes';

export interface WebViewProps extends Omit<PlatformWebViewProps, 'onText' | 'errorView'> {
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
  className?: string;
  testID?: string;
}

/** Room for the loading view, and for a page that cannot be measured. */
const UNMEASURED_HEIGHT = 400;

/** Android ends the pages of an app in the background. Without `onCrash` such a page opens anew. */
export function WebView({ onUnreadable, ...props }: WebViewProps) {
  const { messages = {}, nameOf, height, onHeight, loading, className, testID, ...page } = props;
  const [hasLoaded, setLoaded] = useState(false);
  const { crashes, isGivenUp, onCrash } = useCrashes();
  const [contentHeight, setContentHeight] = useState(UNMEASURED_HEIGHT);
  const isMeasured = height === 'content' || onHeight !== undefined;
  const isAway = useBackground() && page.leavesInBackground === true;
  if (isAway && hasLoaded) setLoaded(false);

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

  function reopen() {
    setLoaded(false);
    onCrash();
  }

  return (
    <Box
      className={cn('overflow-hidden bg-background', height === undefined && 'grow', className)}
      style={height !== undefined && { height: height === 'content' ? contentHeight : height }}
      testID={testID}
    >
      {!isGivenUp && !isAway && (
        <PlatformWebView
          key={crashes}
          scrolls={!isMeasured}
          onCrash={reopen}
          {...page}
          script={isMeasured ? `${OWN_HEIGHT_SCRIPT};\n${page.script ?? ''}` : page.script}
          errorView={<WebViewFailure />}
          onText={hear}
          onLoad={() => {
            setLoaded(true);
            page.onLoad?.();
          }}
        />
      )}
      {!hasLoaded && !!loading && <Box className="absolute inset-0 bg-background">{loading}</Box>}
      {isGivenUp && <WebViewFailure />}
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
