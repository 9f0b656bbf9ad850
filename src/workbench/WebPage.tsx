import type { StaticScreenProps } from '@react-navigation/native';
import { WebViewScreenWrapper } from '@/ui/web-view';

/** The page at `?uri=` as a whole screen; with `&stay=on` outside pages stay in it. */
export function WebPage({ route }: StaticScreenProps<{ uri?: string; stay?: string } | undefined>) {
  return (
    <WebViewScreenWrapper uri={route.params?.uri} shouldStayInWebView={!!route.params?.stay} />
  );
}
