/*
 * Draws the joined row of tab buttons above a live event's markets and gathers what decides which
 * tabs there are. The hook reads flags, stream and chat availability and passes them to the
 * selector; its list comes back to the row through props. The open panel is held by the caller,
 * and the row only reports presses.
 */
import {
  FEATURES,
  isFeatureActiveSelector,
  useFeaturesStore,
  useFeaturesStoreWithEq,
} from '@/app/flags';
import { useRazoruzuTranslation } from '@/app/i18n';
import { cn } from '@/kit/styles';
import { Box, TouchableView } from '@/kit/ui';
import { useIsEventChatButtonAvailable, useNavigateToEventChat } from '@/markets';
import { eventResultsTvChannelActiveSelector, useEventResultsStore } from '@/offer/results';
import { LegacyImage } from '@/ui/images';
import type { EventID } from '@/vocabulary';
import {
  LiveEventHeaderTabSections,
  type LiveTab,
  type LiveTabId,
  liveTabsSelector,
  type PanelId,
} from './liveTabs';

const { CHAT } = LiveEventHeaderTabSections;

/**
 * An undefined tab means that no panel is open, both when it is read and when it is set.
 */
interface Props {
  eventId: EventID;
  tabs: readonly LiveTab[];
  activeTab?: PanelId;
  setActiveTab: (id?: PanelId) => void;
}

/** A press opens a panel, and a second one closes it. */
export function LiveEventTabs({ eventId, tabs, activeTab, setActiveTab }: Props) {
  const openChat = useNavigateToEventChat(eventId);

  // With "stream" open, a press on "stream" sets undefined and one on "h2h" sets "h2h". The chat
  // leaves the open panel as it is, since it navigates away.
  function press(id: LiveTabId) {
    if (id === CHAT) openChat();
    else setActiveTab(id === activeTab ? undefined : id);
  }

  // Each tab but the first moves one pixel to the left, so neighbours share a border; the active
  // one is raised to keep its own border in full view.
  return (
    <Box className="flex-row p-2">
      {tabs.map((tab, index) => (
        <OutlineTab
          key={tab.id}
          {...tab}
          isActive={tab.id === activeTab}
          className={cn(
            index === 0 ? 'rounded-l-sm' : '-ml-px',
            index === tabs.length - 1 && 'rounded-r-sm',
          )}
          onPress={() => press(tab.id)}
        />
      ))}
    </Box>
  );
}

/**
 * The selector builds a new list at each call, so it needs the store hook that compares by
 * content. The provider's flag is read first because the channel selector takes it into account.
 */
export function useLiveTabs(eventId: EventID, sportId: string) {
  const hasProviderStreams = useFeaturesStore(
    isFeatureActiveSelector(FEATURES.SPORTRADAR_ESPORTS_STREAM_ENABLED),
  );
  const hasStream = useEventResultsStore(
    eventResultsTvChannelActiveSelector(eventId, hasProviderStreams),
  );
  const hasChat = useIsEventChatButtonAvailable();
  return useFeaturesStoreWithEq(liveTabsSelector({ sportId, hasStream, hasChat }));
}

interface OutlineTabProps extends LiveTab {
  isActive: boolean;
  className: string;
  onPress: () => void;
}

/**
 * The chat opens no panel, so it is not announced as expanded or collapsed. The icon's file
 * depends on the state: "Pitch" becomes PitchActive.svg or PitchInactive.svg.
 */
function OutlineTab({ id, icon, isDisabled, isActive, className, onPress }: OutlineTabProps) {
  const { t } = useRazoruzuTranslation();
  return (
    <TouchableView
      testID={`outlineTab${id}`}
      aria-label={t(id === CHAT ? 'sb_chat:matchChat' : `sb_live:widget.${id}`)}
      aria-expanded={id === CHAT ? undefined : isActive}
      disabled={isDisabled}
      onPress={onPress}
      className={cn(
        'min-h-10 flex-1 items-center justify-center border',
        isActive ? 'z-10 border-primary' : 'border-base-300',
        className,
      )}
    >
      <LegacyImage
        testID={`outlineTabIcon${id}`}
        src={`/system/app/${icon}${isActive ? 'Active' : 'Inactive'}.svg`}
        width={24}
        height={24}
        priority="high"
        className={cn(isDisabled && 'opacity-50')}
      />
    </TouchableView>
  );
}
