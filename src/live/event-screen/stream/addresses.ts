import { WEBAPP_DOMAIN } from '@/app/endpoints';
import { settings } from '@/app/settings';
import { parseAddress } from '@/kit/data';

export const PLATFORMS = { YOUTUBE: 'youtube', TWITCH: 'twitch', KICK: 'kick' } as const;

/** What an address must contain to be played, the most wanted first. */
const PREFERRED = [
  [settings.twitchDomain],
  [settings.youTubeDomain, settings.youTubeShortDomain],
  [settings.kickDomain],
  ['.html'],
];

export function chooseChannelUrl(channels: readonly { url?: string | null }[]): string {
  const urls = channels.flatMap(({ url }) => url || []);
  const preferred = PREFERRED.flatMap((marks) =>
    urls.filter((url) => marks.some((mark) => url.includes(mark))),
  );
  return preferred[0] ?? urls[0] ?? '';
}

/** By a whole word of the host: neither "kickoff.tv" nor a page "/kick" is a channel of Kick. */
export function getPlatform(url: string) {
  const host = /^(?:\w+:\/\/)?([^/?#]*)/.exec(url)?.[1] ?? '';
  const words = host.toLowerCase().split(/\W/);
  return Object.values(PLATFORMS).find((name) => words.includes(name)) ?? 'generic';
}

// Names and video ids end at the first sign that they cannot hold, so none can alter a player's address.
const getChannelName = (url: string) => /^[\w-]+/.exec(url.split('/')[3] ?? '')?.[0] ?? '';

/** The page that plays a channel which is not YouTube's. */
export function getPlayerUrl(url: string): string | undefined {
  switch (getPlatform(url)) {
    case PLATFORMS.TWITCH:
      return `${settings.twitchPlayer}?channel=${getChannelName(url)}&parent=${parseAddress(WEBAPP_DOMAIN)?.hostname}`;
    case PLATFORMS.KICK:
      return `${settings.kickPlayer}${getChannelName(url)}?muted=false`;
    default:
      // The address comes from the feed, and a web view would also open files and run scripts.
      return /^https?:\/\//i.test(url) ? url : undefined;
  }
}

export const extractYouTubeVideoId = (url: string) => /[?&]v=([\w-]+)/.exec(url)?.[1];

export const extractYouTubeChannelHandle = (url: string) =>
  /^(?:c\/|@\/?)([^/?#]+)/.exec(youTubePathOf(url))?.[1];

export const extractYouTubeChannelId = (url: string) =>
  /^channel\/([^/?#]+)/.exec(youTubePathOf(url))?.[1];

const youTubePathOf = (url: string) => url.split(`${settings.youTubeDomain}/`)[1] ?? '';

export function getYouTubePlayerUrl(videoId: string): string {
  const parameters = 'autoplay=1&playsinline=1&controls=0&modestbranding=1&rel=0&fs=0';
  return `${settings.youTubePlayer}${encodeURIComponent(videoId)}?${parameters}`;
}
