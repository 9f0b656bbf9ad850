/*
 * Derives from the registry the questions to ask, each under the subscription id by which its
 * replies are matched. `questionsOf` walks the registrations by category, and `messagesOf` builds
 * the messages for each. The result is cached per registry object, which works because the store
 * replaces the registry on a change and does not alter it.
 */
import { EVENTS_QUERY_MESSAGE_TYPES as QUERY } from '@/vocabulary';
import {
  REGISTERED_EVENTS_CATEGORIES as CATEGORY,
  type RegisteredCategory,
  type Registration,
  type Registry,
} from './registryStore';

export interface RegisteredQuestion {
  message: { type: string; subscriptionId: string; [field: string]: unknown };
  registration: Registration;
}

/**
 * Drawn once per run, so ids from an earlier run do not match.
 */
const RUN_PREFIX = Math.random().toString(36).slice(2, 10);

/**
 * Weak keys let the questions of a replaced registry be collected with it.
 */
const cache = new WeakMap<Registry, ReadonlyMap<string, RegisteredQuestion>>();

/** New data makes a new id, so a late reply to the old question finds nobody. */
export function registerEncodeSubscriptionId(
  category: RegisteredCategory,
  key: string,
  data?: string,
): string {
  // Missing or empty parts are dropped, so an id without data has three parts.
  const text = [RUN_PREFIX, category, key, data].filter(Boolean).join('%20');
  // `btoa` throws on characters above U+00FF, so the text becomes UTF-8 bytes first.
  return btoa(
    Array.from(new TextEncoder().encode(text), (byte) => String.fromCharCode(byte)).join(''),
  );
}

/** The questions that should be in force, by subscription id. */
export function questionsOf(registry: Registry): ReadonlyMap<string, RegisteredQuestion> {
  const known = cache.get(registry);
  if (known) return known;

  const questions = new Map<string, RegisteredQuestion>();
  for (const category of Object.values(CATEGORY)) {
    for (const [key, registration] of registry.get(category) ?? []) {
      for (const message of messagesOf(category, key, registration)) {
        questions.set(message.subscriptionId, { message, registration });
      }
    }
  }
  cache.set(registry, questions);
  return questions;
}

function messagesOf(
  category: RegisteredCategory,
  key: string,
  { data, subscriptionParams: params }: Registration,
): RegisteredQuestion['message'][] {
  // A lone string is one value. Empty strings are dropped, and with no value left nothing is
  // asked.
  const values = (typeof data === 'string' ? [data] : [...data]).filter(Boolean);
  if (values.length === 0) return [];
  const idOf = (part?: string) => registerEncodeSubscriptionId(category, key, part);

  switch (category) {
    // This id is made without the event ids, so another set under the same key keeps its
    // subscription id.
    case CATEGORY.BASES_BY_IDS: {
      // The caller's query may override `baseMarketsOnly`. The merged query stands after
      // `...params` in the message, or the raw one would replace it.
      const query = { baseMarketsOnly: true, ...params?.query };
      return [
        {
          type: QUERY.Q_EVENT_DETAILS_LIST,
          subscriptionId: idOf(),
          eventIds: values,
          ...params,
          query,
        },
      ];
    }
    case CATEGORY.BASES_BY_PATH:
      return [
        { type: QUERY.Q_EVENTS, subscriptionId: idOf(values.join(',')), paths: values, ...params },
      ];
    case CATEGORY.DETAILS_BY_ID:
      // One message per event, all sharing one registration.
      return values.map((eventId) => ({
        type: QUERY.Q_EVENT_DETAILS,
        subscriptionId: idOf(eventId),
        eventId,
        ...params,
      }));
  }
}
