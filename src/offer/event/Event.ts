/*
 * Derives names, ids, times and markets from one event item whenever they are asked for. Most
 * getters go through `fixture` or `path`, so a missing item or fixture leads to an absent or empty
 * value instead of an error. Market look-ups start from `getMarkets`, and names made from a market
 * type end in `formatName`, filled with the arguments gathered for this event.
 */
import type { Language } from '@/app/i18n';
import {
  type Competitor,
  type EventID,
  type MarketTypeID,
  type SpecifierValues,
  EVENT_ID_TYPE,
  MARKET_STATES,
} from '@/vocabulary';
import type { BaseMarketsClass } from '../configuration/BaseMarketsClass';
import type { MarketType, SpecialArgument } from '../market-types/schemas';
import { formatName } from '../names/formatName';
import { getAllArguments } from '../names/nameArguments';
import { writeMatch } from '../names/nameTexts';
import type { EventItem, MarketRecord, SelectionRecord } from '../records/eventItem';
import { type Fixture, getCompetitionPath, getRoundName, getStartTime } from '../records/fixture';
import type { MatchInfo } from '../records/matchInfo';
import { getLocalizedName } from '../records/name';
import { isEventClosed } from './isEventClosed';

type NamedMarket = Pick<MarketRecord, 'name' | 'specifierValues'>;

/**
 * Shared constants keep an absent value the same reference on each call; a fresh array or object
 * would look like a change to code that compares by reference.
 */
const NO_MARKETS: readonly MarketRecord[] = [];
const NO_SELECTIONS: readonly SelectionRecord[] = [];
const NO_MATCH_INFO: MatchInfo = {};

/**
 * Answers what rows and screens ask of one event item, in one language. It reads nothing else
 * and never changes: a newer item, or another language, gets a new `Event`.
 */
export class Event {
  constructor(
    readonly event: EventItem | undefined,
    readonly language: Language,
  ) {}

  /** For where only its competitors, places and times are known or wanted. */
  static withoutMarkets(id: EventID, fixture: Fixture | undefined, language: Language) {
    // With an empty market list the look-ups still work: `mainMarket` gives null and
    // `getMarketsId` an empty list.
    return new Event({ id, event: { id, fixture, markets: [] } }, language);
  }

  get id(): EventID {
    return this.event?.id ?? '';
  }

  get fixture() {
    return this.event?.event.fixture;
  }

  get path() {
    // The record may hold null here. It becomes undefined, as in the similar getters below, so
    // callers meet one kind of absence.
    return this.fixture?.path ?? undefined;
  }

  get name() {
    return getLocalizedName(this.fixture?.eventName, this.language);
  }

  get competitors(): Competitor[] | undefined {
    return this.fixture?.competitors?.map(({ id, name, homeAway }) => ({
      id,
      name: getLocalizedName(name, this.language),
      homeAway,
    }));
  }

  get competitorsName() {
    // An outright goes by the event's own name; any other event is named by its competitors, each
    // passed as a separate argument.
    return this.isOutright
      ? this.name
      : writeMatch(...(this.competitors ?? []).map(({ name }) => name));
  }

  /** For an outright, the time of its result. */
  get startTime() {
    return getStartTime(this.fixture);
  }

  get expectedResultingTime() {
    return this.fixture?.expectedResultingTime ?? undefined;
  }

  get isLive() {
    return this.fixture?.isLive ?? undefined;
  }

  get isOutright() {
    return this.fixture?.isOutright ?? undefined;
  }

  get matchInfo() {
    return this.event?.event.matchInfo ?? NO_MATCH_INFO;
  }

  get eventStatus() {
    return this.matchInfo.eventStatus ?? undefined;
  }

  /** The number of the event's markets, also of those that a list does not bring. */
  get mn() {
    return this.event?.event.mn ?? undefined;
  }

  get sportId() {
    return this.path?.sportId ?? '';
  }

  get sportNodeId() {
    // `||` instead of `??` makes an empty id on the path fall back to the fixture's as well.
    return this.path?.sportNodeId || this.fixture?.sportNodeId || undefined;
  }

  get categoryId() {
    return this.path?.categoryId ?? undefined;
  }

  get competitionId() {
    return this.path?.competitionId ?? undefined;
  }

  get competitionIcon() {
    return this.path?.competitionIcon ?? undefined;
  }

  get competitionName() {
    const name = this.path?.competitionName;
    // The name comes either as plain text, which is the same in every language, or as texts to
    // choose from by language.
    return typeof name === 'string' ? name : getLocalizedName(name, this.language);
  }

  get competitionPath() {
    return getCompetitionPath(this.fixture);
  }

  get seasonId() {
    return this.path?.seasonId ?? undefined;
  }

  get roundName() {
    return getRoundName(this.path);
  }

  /** The first base market of the sport that the event has; of several lines, the last. */
  mainMarket(baseMarkets: BaseMarketsClass): MarketRecord | null {
    // The order of the base types decides, not that of the event's markets. With base types A, B
    // and markets B, A1, A2 (two lines of A), the answer is A2; B would be taken only if the event
    // had no A.
    for (const type of baseMarkets.getBaseMarketIdsBySportId(this.sportId)) {
      const market = this.getMarkets()
        .filter(({ marketType }) => marketType === type)
        .at(-1);
      if (market) return market;
    }
    return null;
  }

  mainSelections(baseMarkets: BaseMarketsClass): readonly SelectionRecord[] {
    return this.mainMarket(baseMarkets)?.selections ?? NO_SELECTIONS;
  }

  /** The first market of the type that has all the given specifiers. */
  market(type: MarketTypeID, specifiers?: Partial<SpecifierValues>): MarketRecord | null {
    // Without specifiers this list is empty and `every` holds, so the first market of the type is
    // found. Specifiers that the market has beyond the wanted ones do not prevent a match: a
    // wanted total of 2.5 also finds a market that has that total and a further specifier.
    const wanted = Object.entries(specifiers ?? {});
    const matches = ({ marketType, specifierValues }: MarketRecord) =>
      marketType === type && wanted.every(([key, value]) => specifierValues?.[key] === value);
    return this.getMarkets().find(matches) ?? null;
  }

  selections(
    type: MarketTypeID,
    specifiers?: Partial<SpecifierValues>,
  ): readonly SelectionRecord[] {
    return this.market(type, specifiers)?.selections ?? NO_SELECTIONS;
  }

  getMarkets(): readonly MarketRecord[] {
    return this.event?.event.markets ?? NO_MARKETS;
  }

  getMarketByMarketType(type: MarketTypeID) {
    return this.market(type) ?? undefined;
  }

  /** The types of the open markets, each once. */
  getMarketsId(): MarketTypeID[] {
    const open = this.getMarkets().filter(({ state }) => state === MARKET_STATES.OPEN);
    return [...new Set(open.map(({ marketType }) => marketType))];
  }

  getCutOutEventId() {
    // The second and third parts of the id are its type and number. For `x:y:7` they are `y` and
    // `7`, and only the field whose kind equals `y` receives the 7; the others stay undefined,
    // except that the season falls back to the one on the path.
    const [, eventType, number] = this.id.split(':');
    const numberOf = (kind: string) => (eventType === kind ? number : undefined);
    return {
      eventType,
      seasonId: numberOf(EVENT_ID_TYPE.SEASON) ?? this.seasonId,
      stageId: numberOf(EVENT_ID_TYPE.STAGE),
      matchId: numberOf(EVENT_ID_TYPE.MATCH),
      simpleTournamentId: numberOf(EVENT_ID_TYPE.SIMPLE_TOURNAMENT),
    };
  }

  eventIsClose() {
    // Without an item nothing is known about the event, and it does not count as closed.
    return this.event !== undefined && isEventClosed(this.event.event);
  }

  getNameWithArguments(
    template: string,
    specifierValues?: SpecifierValues | null,
    specialArguments?: readonly SpecialArgument[],
    templatesByLanguage?: Record<string, string | null>,
  ): string {
    const values = getAllArguments(this, specifierValues, specialArguments);
    // A translation that is missing, null or empty gives way to the general template.
    return formatName(
      templatesByLanguage?.[this.language] || template,
      specifierValues,
      values,
      this.language,
    );
  }

  /** An outright's markets mostly bring their own names. */
  outrightMarketName(market: NamedMarket, type?: MarketType): string {
    // The market's own text wins. Without a type there is no template to fill, so the market's
    // name is used even if it has no `localizedName`.
    if (market.name?.localizedName || !type) return getLocalizedName(market.name, this.language);
    return this.nameByType(market, type);
  }

  getMarketName(market: NamedMarket, type: MarketType): string {
    // Only an outright's own market names are considered; for other events the name is built from
    // the type, even if the market brings one.
    if (this.isOutright) return this.outrightMarketName(market, type);
    return this.nameByType(market, type);
  }

  private nameByType({ specifierValues }: NamedMarket, { n, specialArguments, lc }: MarketType) {
    return this.getNameWithArguments(n, specifierValues, specialArguments, lc);
  }
}
