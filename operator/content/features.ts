/**
 * Builds the flat table of settings that turns the app's features on and gives their parameters.
 * The names listed here become keys by gaining `Enabled`, so `stream` ends up as `streamEnabled:
 * 'true'`; the other settings are written out in `features`. Switches and numbers are given as
 * strings. Names must be parted by exactly one space, since a second one would yield a bare
 * `Enabled` key.
 */
const SWITCHED_ON = [
  'watchers watchersPostMessage eventChat sharePlacedBetOnChat shareMyBetOnChat shareMyBetLink repeatMyBet',
  'betbuilder comboBet betBuilderOfTheDay playerProps advancedPlayerProps topOdds popularMarketName',
  'multiwin autoCashout marketsSearch marketTooltip favouriteLiveList stream sportradarEsportsStream',
  'liveH2hTab liveTournamentPreviewTab fantasy betCore gridora virtualSportsWeb virtualSportsMobile',
  'passKey unreadMessagesBadge bonusOffersAcceptance calendar',
  'globalSurveys csatSurvey withdrawalSurvey',
].flatMap((line) => line.split(' '));

/** The keys of outside services are left out, so that the app calls none of them. */
export function features(outsideOrigin: string): Record<string, unknown> {
  // The survey and virtual-sport addresses hang on this one root; placeholders in single braces
  // stay in their text as they are.
  const pages = `${outsideOrigin}/pages`;
  // The spread stands first, so a key written out below wins over the same key made from the list.
  return {
    ...Object.fromEntries(SWITCHED_ON.map((name) => [`${name}Enabled`, 'true'])),
    topOddsMarginZero: 'true',
    // Shortcuts for testers, which no customer sees.
    registrationStepsEnabled: 'false',
    watchersEnv: 'test',
    watchersApiKey: 'local',
    defaultOpenMarkets: '5',
    disabledStatisticsSportIds: ['22'],
    enabledH2HWidgetSportIds: ['1', '5'],
    enabledTournamentPreviewWidgetSportIds: ['1'],
    groupedEsports: {
      id: 'esport',
      name: 'E-sport',
      icon: 'esport',
      ids: ['153', '153000'],
      paths: ['ebasketball', 'ebasketball_2'],
    },
    virtualSportsStreamBaseUrl: `${pages}/virtual/widget.js`,
    virtualSportsStreamIframeUrl: `${pages}/virtual/{hostCompetitionId}/{competitionId}?m={extractedId}`,
    virtualSportsStreamAtpLegendsIframeUrl: `${pages}/virtual/legends/{tournamentId}`,
    daysPassKeyModalToShowAgain: '30',
    calendarOfferName: 'swiateczn',
    liveChatLicense: '1234',
    csatSurveyUrl: `${pages}/survey.html?kind=csat`,
    withdrawalSurveyUrl: `${pages}/survey.html?kind=withdrawal`,
    mobileMaintenanceMode: 'false',
    sysIds: [],
  };
}
