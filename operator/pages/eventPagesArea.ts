/*
 * Serves the web pages around an event: widgets, statistics tables and pictures of streams. A
 * route finds its event in the shared offer, and facts joins blocks of HTML into a page in the
 * asked language. Widgets and virtual streams also carry a small script that reports loading,
 * failure or height to the app that shows them. Those scripts rely on say and height, which must
 * be there in the finished page.
 */
import { z } from 'zod';
import type { Area } from '../frame/area';
import { inForm } from '../frame/exactForm';
import type { Frame } from '../frame/frame';
import { route } from '../frame/http/route';
import { SPORTS } from '../offer/catalogue/sports';
import type { OfferEvent } from '../offer/event';
import { createOffer } from '../offer/offer';
import { words } from '../offer/words';
import { type Block, comparison, lastMeetings, scoreLine, standings } from './matchFacts';
import { languageOf, page } from './page';
import { broadcast, court, pitch, track } from './scenes';

/**
 * Widgets accept these two languages and no extra member; the statistics pages take theirs from
 * the path and leave it to languageOf.
 */
const widgetQuery = z.strictObject({ eventId: z.string(), lang: z.enum(['pl', 'en']) });

const NO_DATA = words('Brak danych o tym wydarzeniu.', 'There is no data on this event.');
const SAY_LOADED = `onload = () => say({ type: 'liveEventTrackerLoaded', height: height() })`;
const SAY_ERROR = `onload = () => say({ type: 'liveEventTrackerError' })`;
// A frame of another origin may have no layout yet when it has loaded.
const SAY_HEIGHT = `let said;
setInterval(() => {
  if (height() !== said) say({ messageType: 'setHeight', messageData: { height: (said = height()) } });
}, 100)`;

/**
 * Football gets the pitch and any other sport the court, below the same score line.
 */
const field: Block = (event, language) =>
  scoreLine(event, language) +
  (event.sport === SPORTS.football ? pitch : court)(event.name[language]);

/**
 * The keys become the ends of addresses: h2h is served at /widgets/live-event-h2h. Renaming a key
 * moves its page.
 */
const WIDGETS: Record<string, Block> = {
  'pitch-tracker': field,
  statistics: comparison,
  h2h: lastMeetings,
  'tournament-preview': standings,
  'video-streaming': field,
};

/** The web pages that event screens show: widgets, statistics and streams. */
export function eventPagesArea(frame: Frame) {
  const offer = frame.shared(createOffer);

  function facts(lang: string, event: OfferEvent | undefined, blocks: Block[], script?: string) {
    const language = languageOf(lang);
    // Without an event no block is called, and the body stays undefined. The sentence about
    // missing data is then both the title and the content.
    const body = event && blocks.map((block) => block(event, language)).join('');
    const title = event?.name[language] ?? NO_DATA[language];
    return page(language, title, body ?? `<section>${title}</section>`, script);
  }

  const widgets = Object.entries(WIDGETS).map(([name, block]) =>
    route('GET', `/widgets/live-event-${name}`, (call) => {
      const { eventId, lang } = inForm(widgetQuery, call.query);
      const event = offer.event(eventId);
      // Only the pitch tracker can report an error: when the event is unknown or its id starts
      // with BROD. The page itself is served either way, and other widgets say they have loaded
      // even without an event.
      const fails = name === 'pitch-tracker' && (!event || eventId.startsWith('BROD'));
      return facts(lang, event, [block], fails ? SAY_ERROR : SAY_LOADED);
    }),
  );

  const tables = ['/:sport/season/:season', '/:sport'].map((path) =>
    route('GET', `/pages/stats/:lang${path}`, (call) => {
      // The first event of the sport stands for the whole table; the season in the path is not
      // looked at.
      const event = offer.events().find(({ sport }) => sport.id === call.param('sport'));
      return facts(call.param('lang'), event, [standings]);
    }),
  );

  return {
    routes: [
      ...widgets,
      route('GET', '/pages/stats/:lang/match/:number', (call) => {
        // The colon keeps numbers whole: 2001 finds an id ending in ':2001' but not one ending in
        // ':12001'.
        const event = offer.events().find(({ id }) => id.endsWith(`:${call.param('number')}`));
        return facts(call.param('lang'), event, [comparison, lastMeetings, standings]);
      }),
      ...tables,
      route('GET', '/pages/stream.html', () => page('pl', 'Transmisja', broadcast('Transmisja'))),
      route('GET', '/pages/virtual/:host/:code', (call) => {
        // A host that is not listed gets the pitch. The code in the path has no influence on the
        // picture.
        const scene = { vsk: track, legends: court }[call.param('host')] ?? pitch;
        return page('pl', 'Transmisja', scene('Transmisja'), SAY_HEIGHT);
      }),
    ],
  } satisfies Area;
}
