/*
 * Rebuilds the promotion's own path from the id in the route and shows that page in a web view; a
 * path leading out of /promotions/ leaves the uri undefined.
 */
import { useRoute } from '@react-navigation/core';
import { PUBLIC_ROUTES } from '@/app/routes';
import { WebViewScreenWrapper } from '@/ui/web-view';
import { siteAddressBelow } from '../siteAddress';

/** One promotion: a page of the operator's site. */
export function PromotionScreen() {
  const { promotionId } = useRoute().params as { promotionId: string };
  const { path } = PUBLIC_ROUTES.PROMOTIONS.navigate(promotionId);
  return <WebViewScreenWrapper uri={siteAddressBelow('/promotions/', path)} />;
}
