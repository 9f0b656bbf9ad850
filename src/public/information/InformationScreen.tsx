import { useRoute } from '@react-navigation/core';
import { WEBAPP_DOMAIN } from '@/app/endpoints';
import { WebViewScreenWrapper } from '@/ui/web-view';

/** A page of the operator's site. */
export function InformationScreen() {
  const { path = '' } = useRoute();
  return <WebViewScreenWrapper uri={`${WEBAPP_DOMAIN}${path}`} />;
}
