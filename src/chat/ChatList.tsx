/*
 * Lays the chat's rooms out in one wide strip and slides it so that the active room fills the
 * window. The parent chooses the room through `activeId`; its place among the tabs drives a shared
 * value, and that moves the strip.
 */
import { useEffect } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { AnimatedBox } from '@/kit/motion';
import { Box } from '@/kit/ui';
import type { ChatTab, ChatType } from './chatTabs';
import { ChatFrame } from './room/ChatFrame';

interface Props {
  tabs: readonly ChatTab[];
  activeId: ChatType;
}

/** The rooms side by side. All stay loaded, and only the tabs turn from one to another. */
export function ChatList({ tabs, activeId }: Props) {
  // `activeId` must belong to one of the tabs: an index of -1 would push the strip out to the
  // right.
  const index = tabs.findIndex(({ id }) => id === activeId);
  const position = useSharedValue(index);
  // The percentage is of the strip's own width. With 2 tabs the strip is 200% wide, so index 1
  // gives -50%, which is one window.
  const strip = useAnimatedStyle(() => ({
    transform: [{ translateX: `${(-100 * position.get()) / tabs.length}%` }],
  }));

  useEffect(() => {
    position.set(withTiming(index));
    // A keyboard opened in one room would otherwise stay up over the next.
    Keyboard.dismiss();
  }, [index, position]);

  return (
    <Box className="flex-1 overflow-hidden bg-card">
      <AnimatedBox style={[styles.strip, { width: `${100 * tabs.length}%` }, strip]}>
        {tabs.map(({ id, roomId }) => (
          <Box
            key={id}
            className="flex-1"
            isCovered={id !== activeId}
            style={{ pointerEvents: id === activeId ? 'auto' : 'none' }}
            testID={`chat-room-${id}`}
          >
            <ChatFrame roomId={roomId} />
          </Box>
        ))}
      </AnimatedBox>
    </Box>
  );
}

const styles = StyleSheet.create({ strip: { flex: 1, flexDirection: 'row' } });
