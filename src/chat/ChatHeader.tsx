/*
 * Draws the top of the chat: a back button and two tabs in the first row, and the event's name in
 * a second row that folds away. The active tab is owned by the parent, and a press only reports
 * the chosen id through `onChange`. Two animations run apart from each other: the tabs are swapped
 * when the second tab changes, and the name row opens or closes when `activeId` does.
 */
import {
  Easing,
  Keyframe,
  LayoutAnimationConfig,
  useAnimatedStyle,
  withTiming,
} from 'react-native-reanimated';
import { useRazoruzuTranslation } from '@/app/i18n';
import { useUnifiedRouter } from '@/app/router';
import { AnimatedBox } from '@/kit/motion';
import { BreakpointsQuery, useResponsiveView } from '@/kit/responsive';
import { cn } from '@/kit/styles';
import { Box, Text, TouchableView } from '@/kit/ui';
import { Chevron } from '@/ui/chevron';
import { BadgeSize, BadgeTabs, BadgeVariant } from '@/ui/tabs';
import { CHAT_TYPES, type ChatTab, type ChatType } from './chatTabs';

const CHAT_ANIMATION_DURATION = 200;
const TIMING = { duration: CHAT_ANIMATION_DURATION, easing: Easing.inOut(Easing.cubic) };
/**
 * A fixed height, because the row is animated between two numbers and cannot grow to fit its text.
 */
const EVENT_ROW_HEIGHT = 19.5;

const AWAY = { opacity: 0, transform: [{ scale: 0.75 }] };
const AT_REST = { opacity: 1, transform: [{ scale: 1 }] };
const HIDE = new Keyframe({ from: AT_REST, to: AWAY }).duration(CHAT_ANIMATION_DURATION);
/**
 * The delay equals the length of `HIDE`: the old tabs fade out from 0 to 200 ms, and the new ones
 * fade in from 200 to 400 ms. If one duration changed alone, the two would overlap or leave a
 * pause.
 */
const SHOW = new Keyframe({ from: AWAY, to: AT_REST })
  .duration(CHAT_ANIMATION_DURATION)
  .delay(CHAT_ANIMATION_DURATION);

interface Props {
  /**
   * Exactly two, since the header reads `tabs[1]` without a check and uses its id as the key that
   * sets off the swap.
   */
  tabs: readonly [ChatTab, ChatTab];
  activeId: ChatType;
  onChange: (id: ChatType) => void;
  eventName: string;
}

/** The way back and the rooms' tabs; below them the event's name, while its room is in front. */
export function ChatHeader({ tabs, activeId, onChange, eventName }: Props) {
  // A narrow window has the back button on the left and swaps tabs without animation. A wide one
  // reverses the row, which puts the button on the right.
  const isNarrow = useResponsiveView(BreakpointsQuery.upToLg);

  return (
    <Box className="border-b border-border bg-background" testID="chat-header">
      <Box
        className={cn('h-14 items-center px-2', isNarrow ? 'flex-row' : 'flex-row-reverse')}
        testID="chat-header-first-row"
      >
        <ChatGoBack />
        <LayoutAnimationConfig skipEntering>
          <AnimatedBox
            // On a wide window other tabs come when the old ones have gone.
            key={tabs[1].id}
            entering={isNarrow ? undefined : SHOW}
            exiting={isNarrow ? undefined : HIDE}
            className="flex-1 items-center"
          >
            <BadgeTabs
              tabs={tabs}
              activeTabId={activeId}
              onChange={(chosen) => {
                // Looks the reported id up among the tabs, which gives it the type `ChatType`; an
                // id that matches no tab is ignored.
                const tab = tabs.find(({ id }) => id === chosen);
                if (tab) onChange(tab.id);
              }}
              variant={BadgeVariant.FILLED}
              size={BadgeSize.XL}
              wrapperStyle={{ width: '100%', maxWidth: 592 }}
              tabStyle={{ flex: 1 }}
              testID="chat-header-tabs"
            />
          </AnimatedBox>
        </LayoutAnimationConfig>
      </Box>
      <EventNameRow name={eventName} isOpen={activeId === CHAT_TYPES.EVENT} />
    </Box>
  );
}

function ChatGoBack() {
  const { t } = useRazoruzuTranslation();
  const router = useUnifiedRouter();
  return (
    <TouchableView
      aria-label={t('sb_base:header.back')}
      className="size-10 items-start justify-center"
      onPress={() => router({ back: true })}
      testID="mobile-chat-go-back-icon"
    >
      <Chevron />
    </TouchableView>
  );
}

/**
 * The row stays mounted when closed, so that it can animate both ways. At height 0 it is cut off
 * by `overflow-hidden`, and `aria-hidden` keeps screen readers from the name.
 */
function EventNameRow({ name, isOpen }: { name: string; isOpen: boolean }) {
  const style = useAnimatedStyle(() => ({
    height: withTiming(isOpen ? EVENT_ROW_HEIGHT : 0, TIMING),
    opacity: withTiming(isOpen ? 1 : 0, TIMING),
  }));
  return (
    <AnimatedBox
      aria-hidden={!isOpen}
      className="overflow-hidden px-4"
      style={style}
      testID="chat-header-second-row"
    >
      <Text
        numberOfLines={1}
        className="text-center text-md leading-4"
        testID="chat-header-event-name"
      >
        {name}
      </Text>
    </AnimatedBox>
  );
}
