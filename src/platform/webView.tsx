import { type Ref, useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';
import { openAddress } from './links';
import { toScriptValue } from './pageText';

export interface WebViewHandle {
  run: (script: string) => void;
  /** The page's window gets the value itself, not its text, as a "message" event. */
  send: (message: unknown) => void;
}

export interface PlatformWebViewProps {
  ref?: Ref<WebViewHandle>;
  /** An address, or a document of our own with the address that it counts as coming from. */
  src: string | { html: string; baseUrl?: string };
  /** What a screen reader calls the page. */
  title: string;
  /** Runs in the page after each load. */
  script?: string;
  /**
   * Asked before the page goes elsewhere; not for `src` itself. Without it the page loads what the
   * web has, and a new window opens in the browser.
   */
  shouldLoad?: (url: string) => boolean;
  /** False leaves a drag to the screen around the page. */
  scrolls?: boolean;
  /** Media start without a touch. */
  autoplay?: boolean;
  /**
   * For what is played: it would go on in the background and under another screen, with its sound
   * and the customer's data.
   */
  leavesInBackground?: boolean;
  /** Starts without cookies and cache. */
  isPrivate?: boolean;
  allowsMixedContent?: boolean;
  /** False keeps a wide page from being shrunk to the view. */
  scalesToFit?: boolean;
  onText?: (text: string) => void;
  /** A load has ended, well or badly. */
  onLoad?: () => void;
  /** Gets the address after each navigation. */
  onChange?: (url: string) => void;
  /** The page could not be fetched. */
  onError?: (error: Error) => void;
  /** The page's server has answered with an error status. */
  onHttpError?: (status: number) => void;
  /**
   * The system has ended the page's process. Only a new view (another `key`) shows a page again.
   */
  onCrash?: () => void;
}

// For a scheme outside this list the library would open another app without asking `shouldLoad`.
const EVERY_ORIGIN = ['*'];

const LOADABLE = /^(https?|about|data|blob|javascript):/i;
const FOR_OTHER_APPS = /^(https?|mailto|tel|sms):/i;

/**
 * Android updates no views while the app is in the background. A page that React has unmounted
 * there runs on until the app returns, so the page has to leave by itself, also one that finished
 * loading in the background.
 */
const LEAVE_SCRIPT = `(function leave() {
  // It runs in the blank page too.
  if (document.hidden && location.href !== 'about:blank') location.replace('about:blank');
  document.addEventListener('visibilitychange', leave);
})();`;

/** To load a telephone number would put an error in place of the page. */
function loadsWeb(url: string): boolean {
  const isLoadable = LOADABLE.test(url);
  if (!isLoadable) openOutside(url);
  return isLoadable;
}

/** With no app for the address the customer simply stays on the page. */
function openOutside(url: string) {
  if (FOR_OTHER_APPS.test(url)) openAddress(url).catch(() => {});
}

/** A web page, with scripts and storage, that fills its parent. */
export function PlatformWebView({ ref, src, shouldLoad, ...props }: PlatformWebViewProps) {
  const view = useRef<WebView>(null);
  const run = (script: string) => view.current?.injectJavaScript(script);
  useImperativeHandle(ref, () => ({
    run,
    send: (message) => run(`window.postMessage(${toScriptValue(message)}, '*');`),
  }));

  return (
    <WebView
      ref={view}
      source={typeof src === 'string' ? { uri: src } : src}
      accessibilityLabel={props.title}
      style={styles.clear}
      originWhitelist={EVERY_ORIGIN}
      injectedJavaScript={
        props.leavesInBackground ? `${LEAVE_SCRIPT}\n${props.script ?? ''}` : props.script
      }
      // Android ignores `scrollEnabled`; this one keeps every drag from the views around it.
      nestedScrollEnabled={props.scrolls ?? true}
      overScrollMode="never"
      mediaPlaybackRequiresUserAction={!props.autoplay}
      incognito={props.isPrivate}
      mixedContentMode={props.allowsMixedContent ? 'always' : 'never'}
      scalesPageToFit={props.scalesToFit}
      // In place of the library's own error page.
      renderError={() => <></>}
      onShouldStartLoadWithRequest={({ url }) => (shouldLoad ?? loadsWeb)(url)}
      // Android would load a link to a new window in a view that nobody sees, past the filter.
      onOpenWindow={({ nativeEvent: { targetUrl } }) => {
        if (!shouldLoad) openOutside(targetUrl);
        else if (shouldLoad(targetUrl)) run(`location.assign(${toScriptValue(targetUrl)});`);
      }}
      onMessage={({ nativeEvent }) => props.onText?.(nativeEvent.data)}
      // Android reports a failed load as finished too, just before the error.
      onLoad={() => props.onLoad?.()}
      onNavigationStateChange={({ url }) => props.onChange?.(url)}
      // Without the address, which may hold a session's token.
      onError={({ nativeEvent }) => props.onError?.(new Error(nativeEvent.description))}
      onHttpError={({ nativeEvent }) => props.onHttpError?.(nativeEvent.statusCode)}
      onRenderProcessGone={() => props.onCrash?.()}
    />
  );
}

const styles = StyleSheet.create({ clear: { backgroundColor: 'transparent' } });
