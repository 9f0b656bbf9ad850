export const SPORT_IDS = {
  SOCCER: '1',
  BASKETBALL: '2',
  BASEBALL: '3',
  ICE_HOCKEY: '4',
  TENNIS: '5',
  HANDBALL: '6',
  GOLF: '9',
  BOXING: '10',
  MOTORSPORT: '11',
  RUGBY: '12',
  AUSSIE_RULES: '13',
  WINTER_SPORTS: '14',
  AMERICAN_FOOTBALL: '16',
  CYCLING: '17',
  SNOOKER: '19',
  TABLE_TENNIS: '20',
  CRICKET: '21',
  DARTS: '22',
  VOLLEYBALL: '23',
  FIELD_HOCKEY: '24',
  WATERPOLO: '26',
  CURLING: '28',
  FUTSAL: '29',
  BADMINTON: '31',
  BOWLS: '32',
  BEACH_VOLLEY: '34',
  SQUASH: '37',
  FORUMULA_1: '40',
  ALPINE_SKIING: '43',
  BIATHLON: '44',
  BOBSLEIGH: '45',
  CROSS_COUNTRY: '46',
  NORDIC_COMBINED: '47',
  SKI_JUMPING: '48',
  SPEED_SKATING: '50',
  LUGE: '51',
  BEACH_SOCCER: '60',
  PESAPALLO: '61',
  FIGURE_SKATING: '102',
  FREESTYLE_SKIING: '103',
  E_SOCCER_2: '137',
  E_BASKETBALL: '153',
  MOTORCYCLE_RACING: '190',
  E_BASKETBALL_2: '153000',
  E_SOCCER: '100019',
  PADEL: '71',
  VIRTUAL_TENNIS: '12005',
} as const;

export const SPORT_IDS_WITHOUT_LIVE_DATA: readonly string[] = [
  SPORT_IDS.GOLF,
  SPORT_IDS.BIATHLON,
  SPORT_IDS.CYCLING,
  SPORT_IDS.ALPINE_SKIING,
  SPORT_IDS.SKI_JUMPING,
  SPORT_IDS.FORUMULA_1,
  SPORT_IDS.MOTORCYCLE_RACING,
  SPORT_IDS.CROSS_COUNTRY,
];

/** Sports in which many compete at once, and not two sides. @public */
export const V_LIVE_SPORTS_OFFER: readonly string[] = [
  SPORT_IDS.GOLF,
  SPORT_IDS.MOTORSPORT,
  SPORT_IDS.WINTER_SPORTS,
  SPORT_IDS.CYCLING,
  SPORT_IDS.BIATHLON,
  SPORT_IDS.BOBSLEIGH,
  SPORT_IDS.NORDIC_COMBINED,
  SPORT_IDS.SKI_JUMPING,
  SPORT_IDS.SPEED_SKATING,
  SPORT_IDS.LUGE,
  SPORT_IDS.FIGURE_SKATING,
  SPORT_IDS.FREESTYLE_SKIING,
];

/** Sports whose stream comes from the statistics provider, so they need no TV channel. */
export const SPORTRADAR_SPORT_IDS: readonly string[] = [
  SPORT_IDS.E_SOCCER_2,
  SPORT_IDS.E_BASKETBALL_2,
];

/** The id of an e-sport event contains this text. */
export const ESPORT_ID = 'BROD';

export const ATP_LEGENDS_GROUP_NAME = 'atp_legends';

const MERGED_PATHS = [
  ['ebasketball', 'ebasketball_2'],
  ['esoccer', 'esoccer_2'],
] as const;

/** From a sport's path to the path of the sport in whose live tab it shows. */
export const LIVE_TABS_MERGED_PATH_TO_KEY: ReadonlyMap<string, string> = new Map(
  MERGED_PATHS.map(([main, partner]) => [partner, main]),
);

const MERGED_SPORTS = new Map<string, string>([
  [SPORT_IDS.E_BASKETBALL, SPORT_IDS.E_BASKETBALL_2],
  [SPORT_IDS.E_SOCCER, SPORT_IDS.E_SOCCER_2],
  ...MERGED_PATHS,
]);

/** A sport id or node id, followed by the sport that shares its live tab, if there is one. */
export function resolveMergedSportIds(sport: string): string[] {
  const partner = MERGED_SPORTS.get(sport);
  return partner ? [sport, partner] : [sport];
}

/** In these a row stands for one runner, not for the event. */
export function isRacingVirtualSport(sportNodeId: string | null | undefined): boolean {
  return sportNodeId === 'virtual-horses' || sportNodeId === 'virtual-dogs';
}

const RACING_VIRTUAL_SPORT_STREAM_IDS = new Map([
  ['virtual-dogs', 'vdk'],
  ['virtual-horses', 'vhk'],
]);

/** What the video provider calls a racing sport. */
export function getRacingVirtualSportStreamId(sportNodeId = ''): string | null {
  return RACING_VIRTUAL_SPORT_STREAM_IDS.get(sportNodeId) ?? null;
}

/** The video provider's number of each virtual tennis tournament, by a piece of its path. */
const ATP_TOURNAMENT_IDS = {
  atp_legends_1990s: 1,
  atp_legends_2000s: 2,
  atp_legends_2010s: 3,
  atp_legends_2020s: 4,
};

export function getAtpTournamentId(competitionPath: string): number | undefined {
  return Object.entries(ATP_TOURNAMENT_IDS).find(([key]) => competitionPath.includes(key))?.[1];
}
