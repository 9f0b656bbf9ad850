/*
 * Decides which tabs a live event gets, in which order, and which of them are disabled. It is a
 * pure selector: facts about the event go in first, the flags' state second.
 */
import {
  FEATURES,
  type FeatureKey,
  type FeaturesState,
  isFeatureActiveSelector,
  isListedInFeatureSelector,
} from '@/app/flags';

/**
 * The values are also parts of translation keys and test ids in the tab row, so renaming one
 * reaches beyond this list.
 */
export const LiveEventHeaderTabSections = {
  PITCH_TRACKER: 'pitchTracker',
  STREAM: 'stream',
  STATISTICS: 'statistics',
  H2H: 'h2h',
  PREVIEW: 'preview',
  CHAT: 'chat',
} as const;

const { PITCH_TRACKER, STREAM, STATISTICS, H2H, PREVIEW, CHAT } = LiveEventHeaderTabSections;

export type LiveTabId =
  (typeof LiveEventHeaderTabSections)[keyof typeof LiveEventHeaderTabSections];

/** The chat is a screen of its own. */
export type PanelId = Exclude<LiveTabId, typeof CHAT>;

export interface LiveTab {
  id: LiveTabId;
  /** The picture's name on the content server. */
  icon: string;
  /**
   * A disabled tab keeps its place in the row but cannot be pressed; left out, the tab is enabled.
   */
  isDisabled?: boolean;
}

interface EventFacts {
  sportId: string;
  hasStream: boolean;
  hasChat: boolean;
}

/** The tabs above a live event's markets. A new list at each call: compare it deeply. */
export const liveTabsSelector =
  ({ sportId, hasStream, hasChat }: EventFacts) =>
  (flags: FeaturesState): LiveTab[] => {
    const isOn = (key: FeatureKey) => isFeatureActiveSelector(key)(flags);
    const listsSport = (key: FeatureKey) => isListedInFeatureSelector(key, sportId)(flags);

    // The order here is the order on the screen. H2H and the preview need both their flag and the
    // sport in their list, while the statistics' list works the other way round and names the
    // sports that lose them.
    const tabs: (LiveTab | false)[] = [
      { id: PITCH_TRACKER, icon: 'Pitch' },
      isOn(FEATURES.STREAM_ENABLED) && { id: STREAM, icon: 'Stream', isDisabled: !hasStream },
      {
        id: STATISTICS,
        icon: 'Statistics',
        isDisabled: listsSport(FEATURES.DISABLED_STATISTICS_SPORT_IDS),
      },
      isOn(FEATURES.LIVE_H2H_TAB_ENABLED) &&
        listsSport(FEATURES.ENABLED_H2H_WIDGET_SPORT_IDS) && { id: H2H, icon: 'H2H' },
      isOn(FEATURES.LIVE_TOURNAMENT_PREVIEW_TAB_ENABLED) &&
        listsSport(FEATURES.ENABLED_TOURNAMENT_PREVIEW_WIDGET_SPORT_IDS) && {
          id: PREVIEW,
          icon: 'Preview',
        },
      hasChat && { id: CHAT, icon: 'Chat' },
    ];
    // From this comparison TypeScript can tell that no false is left; filter(Boolean) would not
    // narrow the type.
    return tabs.filter((tab) => tab !== false);
  };
