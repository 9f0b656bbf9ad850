/*
 * Draws a tab for each round or race, with its time in a badge above its name. A press writes the
 * id to the store and nothing more; the underline moves when the parent hands the new `activeId`
 * down.
 */
import { BreakpointsQuery, useResponsiveView } from '@/kit/responsive';
import { Box, Text } from '@/kit/ui';
import { Colors } from '@/ui/theme';
import type { VirtualRoundTab } from '../rounds/roundTabs';
import { useVirtualSportsStore } from '../store';
import { StaticUnderlinedTab, StaticUnderlinedTabs } from './StaticUnderlinedTabs';

const BADGE = { backgroundColor: Colors.status.dangerous3, borderRadius: 2 };

export function VirtualSportsRoundTabs(props: { tabs: VirtualRoundTab[]; activeId?: string }) {
  // With tabs r1 to r10, a press on r3 gives no scroll target, so the strip stays under the
  // finger. When the active id is r1, the target is index 0.
  const { tabs, activeId } = props;
  return (
    <StaticUnderlinedTabs
      asFlatList
      testID="virtual-sports-round-tabs"
      data={tabs}
      // When its round ends, the choice falls back to the first one by itself: scroll there, so
      // that the customer sees it.
      scrollsTo={activeId === tabs[0]?.id ? activeId : undefined}
      keyExtractor={({ id }) => id}
      renderTab={(tab) => <VirtualSportsRoundTab {...tab} isActive={tab.id === activeId} />}
    />
  );
}

function VirtualSportsRoundTab({
  id,
  name,
  time,
  isActive,
}: VirtualRoundTab & { isActive: boolean }) {
  // Only the padding depends on the width: the height is the same on all screens.
  const isPhone = useResponsiveView(BreakpointsQuery.isMobile);
  return (
    <StaticUnderlinedTab
      testID="virtual-sport-round-tab"
      isActive={isActive}
      onPress={() => useVirtualSportsStore.getState().setActiveRoundId(id)}
      className={isPhone ? 'h-14 px-3' : 'h-14 px-[45.5px]'}
    >
      <Box className="px-1" style={BADGE}>
        <Text className="text-sm leading-4 font-bold text-white">{`• ${time}`}</Text>
      </Box>
      <Text className="text-md leading-4 font-bold text-white">{name}</Text>
    </StaticUnderlinedTab>
  );
}
