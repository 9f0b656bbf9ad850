/** @public */
export { ChatLogin } from './ChatLogin';
export { ChatScreen } from './ChatScreen';
export { CouponsChatWebViewManager } from './room/CouponsChatWebViewManager';
