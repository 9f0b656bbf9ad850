import type { WebViewHandle } from '@/ui/web-view';
import type { SharedBetData } from './coupon';

/** What sharing needs of the web view that shows a room. */
export type ChatPage = Pick<WebViewHandle, 'send'>;

export const createMessage = (coupons: SharedBetData | readonly SharedBetData[]) => ({
  type: 'betRepeat',
  body: { action: 'sendToChat', data: [coupons].flat() },
});
