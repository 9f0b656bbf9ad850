/*
 * Maps a sport id or a page name to the address of its banner picture, in the mobile or the web
 * folder.
 */
import { CDN_BACKGROUND_MOBILE_URL, CDN_BACKGROUND_WEB_URL } from '@/app/endpoints';
import { ownValue } from '@/kit/data';
import { isMobile } from '@/kit/runMode';
import { SPORT_IDS } from '@/vocabulary';

/**
 * The values are file names without the extension, and can differ from the key's name, as
 * 'us-football' does.
 */
const PICTURES: Record<string, string> = {
  [SPORT_IDS.SOCCER]: 'soccer',
  [SPORT_IDS.BASKETBALL]: 'basketball',
  [SPORT_IDS.BASEBALL]: 'baseball',
  [SPORT_IDS.ICE_HOCKEY]: 'ice-hockey',
  [SPORT_IDS.TENNIS]: 'tennis',
  [SPORT_IDS.MOTORSPORT]: 'motorsports',
  [SPORT_IDS.RUGBY]: 'rugby',
  [SPORT_IDS.AMERICAN_FOOTBALL]: 'us-football',
  [SPORT_IDS.VOLLEYBALL]: 'volleyball',
  promotions: 'promotions',
  chat: 'chat',
  'virtual-sports': 'virtual-sports',
  fantasy: 'fantasy',
  gridora: 'gridora',
};

/** The address of a banner's picture, for a sport id or the name of a page. */
export function getBackgroundVariantSourceBySportId(key: string): string {
  // The key 'chat' gives `chat.png` in the chosen folder, and a key that is not in the table gives
  // `default.png`.
  const folder = isMobile ? CDN_BACKGROUND_MOBILE_URL : CDN_BACKGROUND_WEB_URL;
  return `${folder}/${ownValue(PICTURES, key) ?? 'default'}.png`;
}
