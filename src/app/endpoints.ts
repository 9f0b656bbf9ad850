/*
 * Builds the addresses that the app calls, opens or loads pictures from, out of the operator's
 * origin, the origin of the page and the settings. Nearly all are constants put together once,
 * when the module loads, and longer ones extend shorter ones, so a change to a base such as
 * `API_GATEWAY_URL_V1` or `CDN_CONFIG_URL` moves everything below it. Sockets use the same origin
 * with another scheme. Outside services take their address from a setting first and turn to a page
 * of the local operator otherwise.
 */
import { parseAddress } from '@/kit/data';
import { pageOrigin } from '@/platform/location';
import { settings } from './settings';

const origin = settings.operatorOrigin;
/**
 * Replaces only the leading `http`, so the `s` of a secure origin stays: `https:` becomes `wss:`
 * and `http:` becomes `ws:`.
 */
const socketOrigin = origin.replace(/^http/, 'ws');

// These three follow the page in a browser, everything else the setting.
export const WEBAPP_DOMAIN = pageOrigin ?? origin;
export const KPX_API_URL = `${WEBAPP_DOMAIN}/rest/kelvaro`;
/** @public */
export const WEB_API_GATEWAY_URL_V1 = `${WEBAPP_DOMAIN}/online-api/v1`;

/** The host of the page that the app runs in. A phone has none. */
const getConfigURL = () => (pageOrigin && parseAddress(pageOrigin)?.hostname) || null;

/** @public */
export const getHTTPSConfigValue = (path: string) => onPageHost('https', path);

/** @public */
export const getWSSConfigValue = (path: string) => onPageHost('wss', path);

function onPageHost(scheme: string, path: string): string | null {
  const host = getConfigURL();
  return host && `${scheme}://${host}${path}`;
}

// Sportsbook gateway
export const API_GATEWAY_URL = `${origin}/online-api`;
export const API_GATEWAY_URL_V1 = `${API_GATEWAY_URL}/v1`;
export const API_GATEWAY_URL_V2 = `${API_GATEWAY_URL}/v2`;
/** @public */
export const API_GATEWAY_URL_V3 = `${API_GATEWAY_URL}/v3`;
export const API_GATEWAY_URL_V4 = `${API_GATEWAY_URL}/v4`;
export const BETBUILDER_URL = `${API_GATEWAY_URL_V1}/betbuilder`;
/**
 * The betslip lives under v2, unlike its neighbours, and the config address below inherits that.
 */
export const BETSLIP_URL = `${API_GATEWAY_URL_V2}/betslip`;
export const BET_SLIP_CONFIG_API = `${BETSLIP_URL}/config`;
export const MARKET_TYPES_API = `${API_GATEWAY_URL_V1}/market-types/presentations`;
export const BOT_BACKOFFICE_API = `${API_GATEWAY_URL_V1}/betting-offer/configuration`;
export const EVENTS_SEARCH_API = `${API_GATEWAY_URL_V1}/sportevents/search`;
/** @public */
export const BETCORE_BACKEND_AUTH_URL = `${API_GATEWAY_URL_V1}/betcore/auth`;
export const SPORT_HIERARCHY_DETAILS_URL = `${API_GATEWAY_URL_V1}/hierarchy`;
/**
 * Lies outside `/online-api`, hence built on the origin and not on a gateway base.
 */
export const MOBILE_VERSION_URL = `${origin}/api/mobile/version`;
export const TUTORIALS_URL = `${API_GATEWAY_URL_V1}/tutorials`;
/**
 * Encoding keeps the id within one path segment: `a/b` becomes `a%2Fb` and cannot add a level to
 * the path.
 */
export const WEBAPP_PREVIEW_BETSLIP_URL_BY_ID = (betId: string) =>
  `${API_GATEWAY_URL_V1}/betslip/by-id/${encodeURIComponent(betId)}`;

// Sockets
const feeds = `${socketOrigin}/online-api/v1`;
/**
 * Already carries a query, so a further parameter has to be joined with `&`, not `?`.
 */
export const WEBSOCKET_NOTIFICATIONS_CONFIG_URL = `${feeds}/sportevents/web-notifications?lang=en&includeOutrightsAsBase=0`;
export const WEBSOCKET_OFFER_NOTIFICATION_CONFIG_URL = `${feeds}/offer/notifications`;
export const WEBSOCKET_OFFER_POPULAR_CONFIG_URL = `${feeds}/offer/popular/notifications`;
export const WEBSOCKET_NEW_WEB_NOTIFICATIONS_CONFIG_URL = `${feeds}/new-web-notifications`;
export const WEBSOCKET_BETSLIP_CONFIG_URL = `${feeds}/bet-slip`;
export const WEBSOCKET_MAINTENANCE_CONFIG_URL = `${feeds}/maintenance-mode`;
/**
 * Does not extend `feeds`, which is fixed to v1.
 */
export const WEBSOCKET_MYBETS_CONFIG_URL = `${socketOrigin}/online-api/v2/my-bets/bet-slips`;
/**
 * Stays with the operator's origin even in a browser, although `KPX_API_URL` follows the page.
 */
export const WEBSOCKET_BALANCE_CONFIG_URL = `${socketOrigin}/kelvaro/websocket/customerBalance`;

// Documents of the content server
export const CDN_CONFIG_URL = `${origin}/cdn`;
/** For a home page that renders on a server. @public */
export const INT_CDN_CONFIG_URL = CDN_CONFIG_URL;
const CAROUSEL_CONFIG_FILE = 'bot_config.json';
const TINY_URL_CONFIG_FILE = 'tiny_url.json';
const FOOTER_CONFIG_FILE = 'footer_config.json';
const CALENDAR_CONFIG_FILE = 'calendar.json';
const REGULATIONS_CONFIG_FILE = 'regulations_config.json';
const CMS_PROMOTIONS_BANNER_CONFIG_FILE = 'cms_promotions_banner_config.json';
const CMS_PROMOTIONS_LIST_CONFIG_FILE = 'cms_promotions_list_config.json';
const CMS_PROMOTIONS_HISTORY_CONFIG_FILE = 'cms_promotions_history_config.json';

export const CAROUSEL_CONFIG_PATH = `${CDN_CONFIG_URL}/${CAROUSEL_CONFIG_FILE}`;
export const TINY_URL_CONFIG_PATH = `${CDN_CONFIG_URL}/${TINY_URL_CONFIG_FILE}`;
export const FOOTER_CONFIG_PATH = `${CDN_CONFIG_URL}/${FOOTER_CONFIG_FILE}`;
export const CALENDAR_CONFIG_PATH = `${CDN_CONFIG_URL}/${CALENDAR_CONFIG_FILE}`;
export const REGULATIONS_CONFIG_PATH = `${CDN_CONFIG_URL}/${REGULATIONS_CONFIG_FILE}`;
export const CMS_PROMOTIONS_BANNER_CONFIG_PATH = `${CDN_CONFIG_URL}/${CMS_PROMOTIONS_BANNER_CONFIG_FILE}`;
export const CMS_PROMOTIONS_LIST_CONFIG_PATH = `${CDN_CONFIG_URL}/${CMS_PROMOTIONS_LIST_CONFIG_FILE}`;
export const CMS_PROMOTIONS_HISTORY_CONFIG_PATH = `${CDN_CONFIG_URL}/${CMS_PROMOTIONS_HISTORY_CONFIG_FILE}`;

// Picture folders of the content server
const CDN_ASSETS = `${CDN_CONFIG_URL}/assets`;
/**
 * A sibling of the assets folder, not a part of it.
 */
export const CDN_MAP_URL = `${CDN_CONFIG_URL}/map`;
export const CDN_ICON_URL = `${CDN_ASSETS}/icons`;
/** @public */
export const CDN_NAVIGATION_OUTLINE_ICON_URL = `${CDN_ICON_URL}/system/navigation/drawer/outline`;
/** @public */
export const CDN_NAVIGATION_FILLED_ICON_URL = `${CDN_ICON_URL}/system/navigation/drawer/filled`;
export const CDN_PLAYER_PROPS_ASSETS_URL = `${CDN_ASSETS}/playerProps`;
export const CDN_TOP_PLAYER_ASSETS_URL = `${CDN_ASSETS}/topPlayer`;
export const CDN_BACKGROUND_WEB_URL = `${CDN_ASSETS}/backgroundVariants/web`;
export const CDN_BACKGROUND_MOBILE_URL = `${CDN_ASSETS}/backgroundVariants/mobile`;
export const CDN_FANTASY_URL = `${CDN_ASSETS}/fantasy`;
export const CDN_PROFILE_URL = `${CDN_ASSETS}/profile`;
export const CDN_JERSEYS_URL = `${CDN_ASSETS}/competitors/jerseys`;
export const CDN_LOGOS_URL = `${CDN_ASSETS}/competitors/logos`;

// Outside services
/** Only the local operator speaks plain http. It stands in for a service that has no setting. */
const IS_LOCAL_OPERATOR = origin.startsWith('http:');
/**
 * For an operator on plain http, `stats` becomes `/pages/stats` on its origin; on https there is
 * no such page to turn to.
 */
const localPage = (path: string) => (IS_LOCAL_OPERATOR ? `${origin}/pages/${path}` : '');
/**
 * The host setting alone decides between the provider and the local page; the client only
 * completes the path.
 */
export const STATISTICS_WIDGET_URL = settings.statisticsHost
  ? `https://${settings.statisticsHost}/${settings.statisticsClient}`
  : localPage('stats');
/** The script that renders the same provider's widgets in a page. @public */
export const SPORTRADAR_WIDGETS_LOADER_URL = settings.widgetLoaderHost
  ? `https://${settings.widgetLoaderHost}/${settings.widgetLoaderKey}/widgetloader`
  : '';
/**
 * With `||` instead of `??`, a setting that is present but empty also gives way to the local page.
 */
export const TPAY_URL = settings.tpayOrigin || localPage('tpay');
export const CHAT_ROOM_URL = settings.chatRoomPage || localPage('chat.html');
/**
 * A key from the settings goes first; the fixed one serves only together with a local operator.
 */
export const CHAT_IDENTITY_KEY =
  settings.chatIdentityKey || (IS_LOCAL_OPERATOR ? 'local-operator-chat-identity-key' : '');
/**
 * Falls back to the bare origin, not to a page below `/pages`, since an origin has no path.
 */
export const LIVE_CHAT_ORIGIN = settings.liveChatOrigin || (IS_LOCAL_OPERATOR ? origin : '');
export const GRIDORA_URL = settings.gridoraOrigin || localPage('game.html');
export const GRIDORA_DEMO_URL = `${GRIDORA_URL}/demo`;
