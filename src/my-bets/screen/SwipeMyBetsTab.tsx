import type { ReactNode } from 'react';
import { Directions, Gesture, GestureDetector } from 'react-native-gesture-handler';
import { Box } from '@/kit/ui';
import { MY_BET_TAB_STATUS } from '@/vocabulary';
import type { TabStatus } from '../model/vocabulary';

interface Props {
  onChange: (tab: TabStatus) => void;
  children: ReactNode;
}

/** A fling to the left brings in the tab on the right, and the other way round. */
export function SwipeMyBetsTab({ onChange, children }: Props) {
  const fling = (direction: number, tab: TabStatus) =>
    Gesture.Fling()
      .withTestId(`fling-to-${tab}`)
      .direction(direction)
      .runOnJS(true)
      .onStart(() => onChange(tab));
  const gesture = Gesture.Race(
    fling(Directions.LEFT, MY_BET_TAB_STATUS.COMPLETED),
    fling(Directions.RIGHT, MY_BET_TAB_STATUS.OPEN),
  );

  return (
    <GestureDetector gesture={gesture} touchAction="pan-y">
      <Box collapsable={false} className="flex-1">
        {children}
      </Box>
    </GestureDetector>
  );
}
