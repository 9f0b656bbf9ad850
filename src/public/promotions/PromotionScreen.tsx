import { useRoute } from '@react-navigation/core';
import { WEBAPP_DOMAIN } from '@/app/endpoints';
import { PUBLIC_ROUTES } from '@/app/routes';
import { WebViewScreenWrapper } from '@/ui/web-view';

/** One promotion: a page of the operator's site. */
export function PromotionScreen() {
  const { promotionId } = useRoute().params as { promotionId: string };
  // Encoded: an id from a link must not name another page.
  const { path } = PUBLIC_ROUTES.PROMOTIONS.navigate(promotionId);
  return <WebViewScreenWrapper uri={WEBAPP_DOMAIN + path} />;
}
