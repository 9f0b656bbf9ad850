/*
 * Finds the YouTube video for an address. An id in the address is used at once; otherwise an
 * effect asks the gateway for the channel's live stream and stores the answer with the address it
 * belongs to.
 */
import { useEffect, useState } from 'react';
import { API_GATEWAY_URL_V1 } from '@/app/endpoints';
import { sendToGateway } from '@/app/gateway';
import { isRecord } from '@/kit/data';
import {
  extractYouTubeChannelHandle,
  extractYouTubeChannelId,
  extractYouTubeVideoId,
} from './addresses';

/** The video to play: the one that the address names, else what its channel is sending now. */
export function useYouTube(url: string): string | undefined {
  const namedId = extractYouTubeVideoId(url);
  const [found, setFound] = useState<{ url: string; videoId?: string }>();

  useEffect(() => {
    if (namedId) return undefined;
    let isCurrent = true;
    // The look-up turns its failures into undefined, so no catch is needed here.
    void findLiveVideoId(url).then((videoId) => isCurrent && setFound({ url, videoId }));
    return () => {
      isCurrent = false;
    };
  }, [url, namedId]);

  // A render for a new address comes before its effect, and the comparison keeps the old video
  // from showing in between.
  return namedId ?? (found?.url === url ? found.videoId : undefined);
}

/**
 * A handle takes two requests, a channel id one; without either, none is sent.
 */
async function findLiveVideoId(url: string) {
  const handle = extractYouTubeChannelHandle(url);
  const channelId = handle ? await fetchChannelId(handle) : extractYouTubeChannelId(url);
  return channelId && fetchLiveStreamId(channelId);
}

const fetchChannelId = (handle: string) =>
  lookUp('channel-id', { handle }, 'channelId', 'Failed to fetch channel ID');

const fetchLiveStreamId = (channelId: string) =>
  lookUp('live-stream-id', { channelId }, 'liveStreamId', 'Failed to fetch live stream ID');

async function lookUp(
  path: string,
  params: Record<string, string>,
  field: string,
  failure: string,
) {
  try {
    const { data } = await sendToGateway(`${API_GATEWAY_URL_V1}/youtube/${path}`, { params });
    // An answer of another shape counts as nothing found.
    const id = isRecord(data) ? data[field] : undefined;
    return typeof id === 'string' ? id : undefined;
  } catch (error) {
    console.error(failure, error);
    return undefined;
  }
}
