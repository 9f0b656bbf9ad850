/*
 * Wraps one record of a selection, which may be absent, and derives from it what a button shows.
 * The lock builds on the odds, and hiding in an outright builds on the lock. The name is chosen by
 * the market type's rendering strategy, from the event, the specifiers, the record or the
 * dictionary, with a translated "unknown" where these give nothing.
 */
import { translatorOf } from '@/app/i18n';
import { ownValue } from '@/kit/data';
import type { Event } from '@/offer/event';
import type { MarketType } from '@/offer/market-types';
import { isPriceLocked } from '@/offer/match-rules';
import { replaceXWithDraw, writePlayerName } from '@/offer/names';
import {
  type FixturePlayer,
  getLocalizedName,
  type MarketRecord,
  type SelectionRecord,
} from '@/offer/records';
import { type SelectionID, type SpecifierValues, RENDERING_STRATEGY } from '@/vocabulary';

type Market = Pick<MarketRecord, 'state'> | null | undefined;

/** Answers what a button asks of one selection: its odds, whether it is locked, and its name. */
export class Selection {
  constructor(readonly selection?: SelectionRecord) {}

  get odds(): number | undefined {
    const { segments, price } = this.selection ?? {};
    // The price of the DEFAULT segment goes first. `||` also skips 0 and NaN, so a segment price
    // of "1.50" beats a plain 2, but an empty one leaves the 2 standing.
    return Number(segments?.DEFAULT?.price) || Number(price) || undefined;
  }

  get selectionTypeId() {
    return this.selection?.typeId ?? undefined;
  }

  isLocked(market: Market, isAvailable = true): boolean {
    const isOpen = isAvailable && this.selection?.isActive;
    // Keeps two cases apart: without a market the state is undefined, while a market that has no
    // state gives null, which locks the price.
    const marketState = market ? (market.state ?? null) : undefined;
    return isPriceLocked({ odds: this.odds, isOpen, marketState });
  }

  isActive(selectionId: SelectionID | undefined): boolean {
    // Without the first check, an undefined id would equal the missing id of an absent record and
    // count as active.
    return Boolean(selectionId) && selectionId === this.selection?.id;
  }

  /** An outright lists only those that are still in the running. */
  isHideSelectionOutright(market: Market, isOutright?: boolean): boolean {
    return Boolean(isOutright) && this.isLocked(market);
  }

  /**
   * The order of the checks matters. Head-to-head and handicap are settled before the outright
   * flag is looked at, so an outright handicap still shows its bare value. With `skipHandicap` the
   * same market goes on to the template and reads "Team X (-1.5)" instead of "-1.5".
   */
  getName(
    event: Event,
    type: MarketType,
    specifierValues?: SpecifierValues | null,
    isOutright = false,
    skipHandicap = false,
  ): string {
    const { language } = event;
    const strategy = type.properties.renderingStrategy;
    const unknown = () => translatorOf(language)('sb_base:unknownName');

    if (strategy === RENDERING_STRATEGY.HEAD_2_HEAD) {
      return this.getCompetitorName(event) ?? unknown();
    }
    if (strategy === RENDERING_STRATEGY.HANDICAP && !skipHandicap) {
      return this.getSpecifiers(specifierValues) ?? unknown();
    }
    // Serves twice: as the name in an outright, and as the fallback for a goal scorer who is not
    // among the event's players.
    const ownName = this.getNameOutrightByLocale(language);
    if (isOutright && ownName) return ownName;
    if (strategy === RENDERING_STRATEGY.GOAL_SCORER) {
      return this.getPlayerName(this.getPlayer(event)) || ownName || unknown();
    }
    const entry = ownValue(type.selections, this.selection?.id ?? '');
    if (!entry) return unknown();
    // Replaces one X by the word for a draw, and filling in replaces one more, as "X/X" needs. Both
    // work on the template, so a team called "Team X" keeps its name.
    const template = replaceXWithDraw(entry.lc[language] || entry.name, language);
    return event.getNameWithArguments(template, specifierValues, type.specialArguments);
  }

  getNameOutrightByLocale(language = ''): string | undefined {
    const name = this.selection?.name;
    // Translations count only when the base name is there; a record without it has no own name.
    return name?.name ? getLocalizedName(name, language) : undefined;
  }

  getPlayer(event: Event): FixturePlayer | undefined {
    return event.fixture?.players?.find(({ id }) => id === this.selection?.id);
  }

  getCompetitorName(event: Event): string | undefined {
    return event.competitors?.find(({ id }) => id === this.selection?.id)?.name;
  }

  getSpecifiers(specifierValues?: SpecifierValues | null): string | undefined {
    return specifierValues?.hcp;
  }

  getPlayerName(player: FixturePlayer | undefined): string {
    return writePlayerName(player?.name?.name ?? '');
  }
}
