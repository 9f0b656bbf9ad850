import { pageOrigin } from '@/platform/location';

/** For development only: a release bundle without an origin is refused by the bundler. */
const LOCAL_OPERATOR = 'http://localhost:4000';

/**
 * What is supplied with the build. Each variable is named in full, because the compiler replaces
 * it by its value. An outside service whose setting is empty stays silent.
 */
export const settings = {
  /** Without a "/" at the end. A browser build that leaves it empty talks to its own origin. */
  operatorOrigin: process.env.EXPO_PUBLIC_OPERATOR_ORIGIN || pageOrigin || LOCAL_OPERATOR,
  gridoraOrigin: process.env.EXPO_PUBLIC_GRIDORA_ORIGIN ?? '',
  /** The page that shows a room of the social chat. */
  chatRoomPage: process.env.EXPO_PUBLIC_CHAT_ROOM_PAGE ?? '',
  /** 32 characters. Customers' ids are encrypted with it for the social chat. */
  chatIdentityKey: process.env.EXPO_PUBLIC_CHAT_IDENTITY_KEY ?? '',
  /** Of the support chat. */
  liveChatOrigin: process.env.EXPO_PUBLIC_LIVE_CHAT_ORIGIN ?? '',
  statisticsHost: process.env.EXPO_PUBLIC_STATISTICS_HOST ?? '',
  statisticsClient: process.env.EXPO_PUBLIC_STATISTICS_CLIENT ?? '',
  widgetLoaderHost: process.env.EXPO_PUBLIC_WIDGET_LOADER_HOST ?? '',
  widgetLoaderKey: process.env.EXPO_PUBLIC_WIDGET_LOADER_KEY ?? '',
  /** The provider's own page of virtual streams. */
  virtualSportsStreamPage: process.env.EXPO_PUBLIC_VIRTUAL_SPORTS_STREAM_PAGE ?? '',
  virtualSportsClientId: Number(process.env.EXPO_PUBLIC_VIRTUAL_SPORTS_CLIENT_ID ?? 0),
  /** Where a payment provider publishes the terms of its BLIK payments. */
  tpayOrigin: process.env.EXPO_PUBLIC_TPAY_ORIGIN ?? '',
  twitchDomain: process.env.EXPO_PUBLIC_TWITCH_DOMAIN || 'twitch.tv',
  twitchPlayer: process.env.EXPO_PUBLIC_TWITCH_PLAYER || 'https://player.twitch.tv/',
  kickDomain: process.env.EXPO_PUBLIC_KICK_DOMAIN || 'kick.com',
  kickPlayer: process.env.EXPO_PUBLIC_KICK_PLAYER || 'https://player.kick.com/',
  youTubeDomain: process.env.EXPO_PUBLIC_YOUTUBE_DOMAIN || 'youtube.com',
  youTubeShortDomain: process.env.EXPO_PUBLIC_YOUTUBE_SHORT_DOMAIN || 'youtu.be',
  youTubePlayer: process.env.EXPO_PUBLIC_YOUTUBE_PLAYER || 'https://www.youtube.com/embed/',
  crashReporterDsn: process.env.EXPO_PUBLIC_SENTRY_DSN ?? '',
  facebookAppId: process.env.EXPO_PUBLIC_FACEBOOK_APP_ID ?? '',
  facebookClientToken: process.env.EXPO_PUBLIC_FACEBOOK_CLIENT_TOKEN ?? '',
  crmBrand: process.env.EXPO_PUBLIC_CRM_BRAND ?? '',
};
