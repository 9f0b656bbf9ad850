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

export function fixtureOf(event: OfferEvent) {
  const { plan, sport } = event;
  const { competition } = plan;
  const lengthMs = plan.kind === 'outright' ? 0 : sport.rules.usualSteps * sport.rules.stepMs;
  return {
    eventName: nameRecord(event.name),
    startTime: timeText(event.startMs),
    expectedResultingTime: timeText(event.startMs + lengthMs),
    competitors: (plan.kind === 'outright' ? [] : event.competitors).map(({ id, name }, index) => ({
      id,
      name: nameRecord(words(name)),
      homeAway: index === 0 ? 'HOME' : 'AWAY',
    })),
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

function extraInfoOf([home, away]: OfferEvent[]) {
  const sourceOf = (source?: OfferEvent) =>
    source && { ...nodeIdsOf(source), eventName: nameRecord(source.name) };
  return {
    sourceHomeEventId: home?.id,
    sourceHomeEvent: sourceOf(home),
    sourceAwayEventId: away?.id,
    sourceAwayEvent: sourceOf(away),
  };
}
