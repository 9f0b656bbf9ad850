/*
 * Answers the HTTP calls that describe the offer. Dictionaries such as base markets and tabs are
 * built once from the catalogue, while the search, the lookup by ids and the margin list read the
 * shared offer on every call, so they follow events as these come and go. Bodies and queries are
 * checked against strict schemas first. Market types and tree nodes pass through the frame's forms
 * before they are sent.
 */
import { z } from 'zod';
import type { Area } from '../frame/area';
import { inForm } from '../frame/exactForm';
import type { Frame } from '../frame/frame';
import { bodyOf, type Call, json, route } from '../frame/http/route';
import { SPORTS } from './catalogue/sports';
import { TREE } from './catalogue/tree';
import { isLive, type OfferEvent } from './event';
import { marginZeroMarketOf } from './markets/market';
import type { MarketType } from './markets/marketType';
import { createMarketTypes } from './markets/marketTypes';
import { createOffer } from './offer';
import { nodeIdsOf } from './wire/fixture';
import { eventStatusOf } from './wire/matchInfo';
import { words } from './words';

const V1 = '/online-api/v1';
const CONFIGURATION = `${V1}/betting-offer/configuration`;

/**
 * Its values double as the keys of a name's texts, so a language added here must exist in those
 * too.
 */
const language = z.enum(['pl', 'en']);
const searchSchema = z.strictObject({
  offset: z.int().min(0),
  size: z.int().positive(),
  language,
  searchText: z.string(),
});

/**
 * The order number starts again at 1 for each sport and follows the order in the catalogue.
 */
const BASE_MARKETS = Object.values(SPORTS).flatMap((sport) =>
  sport.baseMarkets.map((marketId, index) => ({
    marketId,
    sportId: sport.id,
    active: true,
    orderNumber: index + 1,
  })),
);

/**
 * Ids come from the position, t1 to t4, so moving a tab or putting one in between changes the ids
 * after it.
 */
const TABS = [
  { localizations: words('Top'), marketTypes: ['1', '18'] },
  {
    localizations: words('Gole', 'Goals'),
    marketTypes: ['18', '19', '41', '60', '61', '64', '65', '68'],
  },
  { localizations: words('Handicap'), marketTypes: ['16', '62', '63', '66'] },
  { localizations: words('Strzelcy', 'Scorers'), marketTypes: ['40', '70', '235'] },
].map((tab, index) => ({
  id: `t${index + 1}`,
  parentId: SPORTS.football.id,
  type: 'sport',
  name: tab.localizations.en,
  ...tab,
}));

/** The offer's dictionaries, the search and events by id. */
export function offerGateway(frame: Frame): Area {
  const offer = frame.shared(createOffer);

  // Searches the name in the asked language, whatever the case, with blanks around the text
  // ignored. Virtual events are left out. The total counts all hits before paging: with 23 hits,
  // offset 20 and size 10 give 3 items and a total of 23, and an offset past the end gives none.
  function search(call: Call) {
    const { offset, size, language: searched, searchText } = bodyOf(call, searchSchema);
    const found = offer
      .events()
      .filter(({ plan }) => plan.kind === 'match' || plan.kind === 'outright')
      .filter(({ name }) => name[searched].toLowerCase().includes(searchText.trim().toLowerCase()));
    const items = found.slice(offset, offset + size).map(({ id }) => ({ id }));
    return json({ offset, size, total: found.length, items });
  }

  function byIds(call: Call) {
    const { ids } = bodyOf(call, z.strictObject({ ids: z.array(z.string()) }));
    // Each id is answered once, in the order of its first mention. Ids that are not on offer are
    // dropped, so the answer can be shorter than the question.
    return json([...new Set(ids)].flatMap((id) => offer.event(id) ?? []).map(briefOf));
  }

  // A function rather than a list, so that each request sees the events of that moment.
  const marginZeroEvents = () =>
    offer
      .events()
      .filter(marginZeroMarketOf)
      .map(({ id }) => ({ eventId: id }));

  return {
    routes: [
      route('GET', `${V1}/market-types/presentations`, () =>
        json(
          frame
            .shared(createMarketTypes)
            .map((type) => frame.forms(type.id).lean(presentationOf(type), ['tooltip'])),
        ),
      ),
      route('GET', `${CONFIGURATION}/market/base`, () => json(BASE_MARKETS)),
      route('GET', `${CONFIGURATION}/tab`, () => json(TABS)),
      route('GET', `${CONFIGURATION}/margin`, () => json(marginZeroEvents())),
      ...['sport', 'category', 'competition'].map((level) =>
        route('GET', `${V1}/hierarchy/${level}`, (call) => json(hierarchyOf(frame, level, call))),
      ),
      route('POST', `${V1}/sportevents/search`, search),
      route('POST', `${V1}/events/by-ids`, byIds),
      route('GET', `${V1}/youtube/channel-id`, () => json({ channelId: 'UC1' })),
      route('GET', `${V1}/youtube/live-stream-id`, () => json({ liveStreamId: 'v1' })),
    ],
  };
}

/**
 * Only a fixed list of selections can be spelled out here; a market type without one gets an empty
 * object. A type without a sport is filed under football.
 */
function presentationOf({ id, sportId, name, selections, properties = {}, tooltip }: MarketType) {
  const fixed = Array.isArray(selections) ? selections : [];
  return {
    _id: id,
    n: name.en,
    sportId: sportId ?? SPORTS.football.id,
    description: '',
    lc: name,
    specialArguments: [],
    alternativeNames: {},
    selections: Object.fromEntries(
      fixed.map((choice) => [
        choice.id,
        { name: choice.name.en, lc: choice.name, alternativeNames: {} },
      ]),
    ),
    properties,
    tooltip,
  };
}

/**
 * The level in the URL is the node type in lower case. The result is keyed by path, with names in
 * the language of the query.
 */
function hierarchyOf(frame: Frame, level: string, call: Call) {
  const { lang } = inForm(z.strictObject({ lang: language }), call.query);
  return Object.fromEntries(
    TREE.filter(({ type }) => type === level.toUpperCase()).map((node) => [
      node.path,
      frame.forms(node.path).lean(
        {
          icon: node.icon,
          name: node.name[lang],
          sportId: node.sportId,
          categoryId: node.categoryId ?? undefined,
          competitionId: node.competitionId ?? undefined,
          order: node.order,
        },
        ['order'],
      ),
    ]),
  );
}

/**
 * A suspension does not show here: isBettable turns false only once the event has ended.
 */
function briefOf(event: OfferEvent) {
  return {
    id: event.id,
    isBettable: event.status !== 'ENDED',
    fixture: {
      path: { competitionId: event.plan.competition.id },
      ...nodeIdsOf(event),
      eventName: { name: event.name.en },
      isLive: isLive(event),
    },
    matchInfo: { eventStatus: eventStatusOf(event) },
  };
}
