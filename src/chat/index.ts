export { ChatScreen } from './ChatScreen';
export { CouponsChatWebViewManager } from './room/CouponsChatWebViewManager';
