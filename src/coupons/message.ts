import type { SharedBetData } from './coupon';

/** What sharing needs of the web view that shows a room. */
export interface ChatPage {
  injectJavaScript(script: string): void;
}

export const createMessage = (coupons: SharedBetData | readonly SharedBetData[]) => ({
  type: 'betRepeat',
  body: { action: 'sendToChat', data: [coupons].flat() },
});

/** The page's listeners get the object itself. As JSON, no name in it can become code. */
export function sendMessage(page: ChatPage, message: ReturnType<typeof createMessage>) {
  page.injectJavaScript(`window.postMessage(${JSON.stringify(message)}, '*'); true;`);
}
