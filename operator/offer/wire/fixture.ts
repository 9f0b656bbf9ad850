/*
 * Builds the fixture part of an event in two strengths. The full one has its members filled in,
 * with stand-by values such as an empty list or 'UNAVAILABLE'; the other starts from it and names
 * the members that may be left out for this event. Both therefore agree on times, names and nodes,
 * and a new member belongs in the full one first.
 */
import { timeText } from '../../frame/clock';
import { isLive, type OfferEvent } from '../event';
import { nameRecord, words } from '../words';

export function nodeIdsOf({ plan: { competition } }: OfferEvent) {
  return {
    sportNodeId: competition.sport.nodeId,
    categoryNodeId: competition.category.nodeId,
    competitionNodeId: competition.nodeId,
  };
}

/** The popular offer refuses an event whose fixture lacks a member. */
export function fullFixtureOf(event: OfferEvent) {
  const { plan, sport } = event;
  const { competition } = plan;
  // The end is the start plus steps times step length: 90 steps of 60000 ms would put it 90
  // minutes later. An outright gets a length of 0, so its end equals its start.
  const lengthMs = plan.kind === 'outright' ? 0 : sport.rules.usualSteps * sport.rules.stepMs;
  return {
    eventName: nameRecord(event.name),
    startTime: timeText(event.startMs),
    expectedResultingTime: timeText(event.startMs + lengthMs),
    competitors: competitorRecords(event),
    isOutright: plan.kind === 'outright',
    isLive: isLive(event),
    isVirtual: plan.kind === 'virtual',
    isFantasy: plan.kind === 'fantasy',
    ...nodeIdsOf(event),
    path: {
      sportId: sport.id,
      categoryId: competition.category.id,
      competitionId: competition.id,
      seasonId: '9001',
      sportNodeId: sport.nodeId,
      competitionPath: competition.path,
      competitionName: competition.name.pl,
      competitionIcon: competition.category.icon,
      roundName: plan.round?.name ?? 'UNAVAILABLE',
    },
    players: event.players.map((player) => ({ ...player, name: nameRecord(words(player.name)) })),
    exProperties: {},
    tvChannels: event.streamUrl ? [{ url: event.streamUrl }] : [],
    ...(event.sources && { extraInfo: extraInfoOf(event.sources) }),
  };
}

export function fixtureOf(event: OfferEvent) {
  const { forms, plan, players, streamUrl } = event;
  // The path is taken out so that it can be thinned on its own, since its optional members differ
  // from those of the fixture around it.
  const { path, ...full } = fullFixtureOf(event);
  // A member is named as optional only while it says nothing: isVirtual is on the list unless the
  // event is virtual, and players only while there are none. Without these conditions a form could
  // drop a value that matters.
  return {
    ...forms.lean(full, [
      'exProperties',
      ...(plan.kind === 'virtual' ? [] : (['isVirtual'] as const)),
      ...(plan.kind === 'fantasy' ? [] : (['isFantasy'] as const)),
      ...(players.length > 0 ? [] : (['players'] as const)),
      ...(streamUrl ? [] : (['tvChannels'] as const)),
    ]),
    path: forms.lean(path, [
      'sportNodeId',
      'competitionPath',
      'competitionIcon',
      ...(plan.round ? [] : (['roundName'] as const)),
    ]),
  };
}

/** Those who take part in an outright may be named, and runners may have no side. */
function competitorRecords({ plan, competitors, firstSide, forms }: OfferEvent) {
  const isOutright = plan.kind === 'outright';
  // An outright may show no competitors at all, and this return comes before the question about
  // sides, which then is not asked.
  if (isOutright && !forms.pick('runners', [false, true])) return [];
  const hasSides = !(isOutright || plan.runners) || forms.pick('sides', [true, false]);
  // With firstSide 'AWAY', index 0 compares true with false and gives AWAY, while index 1 compares
  // false with false and gives HOME. Any later competitor gets the same side as the second.
  return competitors.map(({ id, name }, index) => ({
    id,
    name: nameRecord(words(name)),
    homeAway: hasSides ? ((index === 0) === (firstSide === 'HOME') ? 'HOME' : 'AWAY') : undefined,
  }));
}

function extraInfoOf([home, away]: OfferEvent[]) {
  // Either source may be absent; its id and its record are then both undefined.
  const sourceOf = (source?: OfferEvent) =>
    source && { ...nodeIdsOf(source), eventName: nameRecord(source.name) };
  return {
    sourceHomeEventId: home?.id,
    sourceHomeEvent: sourceOf(home),
    sourceAwayEventId: away?.id,
    sourceAwayEvent: sourceOf(away),
  };
}
