/*
 * Loads the carousel's banners in two steps, first the document and then the events that its bound
 * banners name, and keeps the joined result under one query key. The two steps fail differently:
 * without the document the fetch rejects, without the events it goes on with the unbound banners.
 * Launch and refetch go through the query, while repeated attempts fetch directly and write to the
 * cache only on success.
 */
import { queryOptions } from '@tanstack/react-query';
import { isAxiosError } from 'axios';
import { z } from 'zod';
import { fetchCdnDocument } from '@/app/cdn';
import { API_GATEWAY_URL_V1, CAROUSEL_CONFIG_PATH } from '@/app/endpoints';
import { askGateway } from '@/app/gateway';
import { recordByRecord } from '@/kit/data';
import { getQueryClient } from '@/kit/query';
import type { EventID } from '@/vocabulary';
import { getEventsIdFromCarouselData, withEvents } from './rules';
import { type Banner, CarouselDataResponse, EventMinimalSchemasResponseSchema } from './schemas';

const CAROUSEL_QUERY_KEY = 'carousel';
const EVENTS_URL = `${API_GATEWAY_URL_V1}/events/by-ids`;

export const carouselQuery = queryOptions({
  queryKey: [CAROUSEL_QUERY_KEY],
  // The wrapper keeps the context that React Query passes to a `queryFn` out of the options
  // parameter.
  queryFn: () => fetchCarouselData(),
  // `CarouselEvents` does that.
  retry: false,
});

/** At launch, whichever screen opens first. */
export function prefetchCarousel() {
  // `prefetchQuery` swallows a failure, so nothing has to be caught here; the error stays on the
  // query.
  void getQueryClient().prefetchQuery(carouselQuery);
}

export function refetchCarousel() {
  // Refetches at once only where the query is in use; otherwise it is just marked stale.
  void getQueryClient().invalidateQueries({ queryKey: carouselQuery.queryKey });
}

/** For `keepTrying`. Not through the query, whose every attempt would look like a new failure. */
export async function fillInCarousel() {
  // A rejection leaves here before the cache is touched, so the caller learns of it and the held
  // banners stay.
  const banners = await fetchCarouselData({ isRetry: true });
  getQueryClient().setQueryData(carouselQuery.queryKey, banners);
}

/**
 * The banners to offer, in the document's order. Rejects without the document alone. An outage is
 * reported once, not at each new attempt.
 */
export async function fetchCarouselData({ isRetry = false } = {}): Promise<Banner[]> {
  const banners = (await fetchCarouselConfig(isRetry)).filter(
    ({ status }) => status === 'published',
  );
  return withEvents(banners, await fetchEventsByIds(getEventsIdFromCarouselData(banners)));
}

async function fetchCarouselConfig(isRetry: boolean) {
  const reportAs = isRetry ? undefined : '[carousel]';
  try {
    // `isDeep` carries the record-by-record reading into nested lists, so an odd button is dropped
    // without its banner.
    const schema = recordByRecord(CarouselDataResponse, { isDeep: true });
    return await fetchCdnDocument(CAROUSEL_CONFIG_PATH, schema, { reportAs });
  } catch (error) {
    if (error instanceof z.ZodError) {
      console.error('Carousel CONFIG validation error:', error.message, error);
    } else logCarouselError('CONFIG', CAROUSEL_CONFIG_PATH, error);
    // Must be thrown on after logging: an empty list in its place would pass for a valid answer
    // without banners.
    throw error;
  }
}

async function fetchEventsByIds(ids: EventID[]) {
  if (ids.length === 0) return [];
  try {
    const events = recordByRecord(EventMinimalSchemasResponseSchema);
    return await askGateway(EVENTS_URL, events, { body: { ids }, reportAs: '[carousel] events' });
  } catch (error) {
    logCarouselError('EVENTS', EVENTS_URL, error);
    // An empty answer makes `withEvents` drop each bound banner and keep the others.
    return [];
  }
}

function logCarouselError(kind: 'CONFIG' | 'EVENTS', url: string, error: unknown) {
  const status = isAxiosError(error) ? error.response?.status : undefined;
  const message = error instanceof Error ? error.message : String(error);
  console.error(`Carousel ${kind} fetch failed`, { url, status, message }, error);
}
