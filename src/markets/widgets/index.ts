export {
  LiveEventH2H,
  LiveEventStatistics,
  LiveEventTournamentPreview,
  LiveEventTrackerPitch,
  LiveEventVideoStreaming,
} from './panels';
export { Statistics, useAreStatisticsDisabled } from './Statistics';
export { VirtualSportsIframeStream } from './VirtualSportsIframeStream';
