import { useNavigation } from '@react-navigation/core';
import { useRazoruzuTranslation } from '@/app/i18n';
import { useUnifiedRouter } from '@/app/router';
import { useFocusEffect } from '@/kit/focus';
import { openAddress } from '@/platform/links';
import { decideLoad, getPageAddress } from './loadRules';
import { WebView, type WebViewProps, WebViewSpinner } from './WebView';

interface WebViewScreenWrapperProps extends Partial<Omit<WebViewProps, 'src'>> {
  uri?: string;
  /** Pages of other hosts load here instead of in the browser. */
  shouldStayInWebView?: boolean;
  /** Asked before the view's own rules. */
  shouldLoad?: (url: string) => boolean;
}

/** A web page as a whole screen. A link to another of our pages opens the app's screen for it. */
export function WebViewScreenWrapper(props: WebViewScreenWrapperProps) {
  const { uri, shouldStayInWebView = false, shouldLoad: isWelcome, ...webView } = props;
  const { t } = useRazoruzuTranslation();
  const navigation = useNavigation();
  const router = useUnifiedRouter();

  useFocusEffect(() => {
    if (!uri && navigation.canGoBack()) navigation.goBack();
  }, [uri, navigation]);

  if (!uri) return null;

  const shouldLoad = (url: string) => {
    if (isWelcome && !isWelcome(url)) return false;
    const decision = decideLoad(url, { uri, shouldStayInWebView });
    if (decision.type === 'open-in-app') router({ path: decision.path });
    // With no app for the address the customer simply stays on the page.
    if (decision.type === 'open-outside') openAddress(url).catch(() => {});
    return decision.type === 'load';
  };

  return (
    <WebView
      src={getPageAddress(uri)}
      title={t('sb_base:webView.page')}
      loading={<WebViewSpinner />}
      shouldLoad={shouldLoad}
      {...webView}
    />
  );
}
