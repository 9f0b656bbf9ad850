export {
  CHAT_BET_STATUS,
  CHAT_BET_TYPE,
  CHAT_COUPONS_CHANNEL,
  CHAT_MAIN_CHANNEL,
  CHAT_POSITION_STATUS,
  type CouponDraft,
  MY_BET_SELECTION_TO_CHAT_POSITION_STATUS_MAP,
  type SharedBetData,
  SharedBetDataSchema,
} from './coupon';
export {
  CouponsChatProvider,
  useCouponsChatConsumer,
  useCouponsChatStore,
  useCouponsRoom,
} from './CouponsChatProvider';
export { isChatMissingSelector } from './isChatMissing';
export { type ChatPage, createMessage } from './message';
export { couponBuilderLegs, couponPosition } from './positions';
export {
  couponsChatHasConsumersSelector,
  couponsChatIsOnScreenSelector,
  couponsChatMissedCountSelector,
  couponsChatPageSelector,
} from './rooms';
export { useShareBetOnChat } from './useShareBetOnChat';
