import { type ReactNode, type RefObject, useState } from 'react';
import { Directions, Gesture, GestureDetector } from 'react-native-gesture-handler';
import { useLatest } from '@/kit/hooks';
import { Box } from '@/kit/ui';
import { MY_BET_TAB_STATUS } from '@/vocabulary';
import type { TabStatus } from '../model/vocabulary';

interface Props {
  onChange: (tab: TabStatus) => void;
  children: ReactNode;
}

/** A fling to the left brings in the tab on the right, and the other way round. */
export function SwipeMyBetsTab({ onChange, children }: Props) {
  const latestOnChange = useLatest(onChange);
  const [gesture] = useState(() => createFling(latestOnChange));

  return (
    <GestureDetector gesture={gesture} touchAction="pan-y">
      <Box collapsable={false} className="flex-1">
        {children}
      </Box>
    </GestureDetector>
  );
}

function createFling(onChange: RefObject<Props['onChange']>) {
  // An object: the callbacks are compiled as worklets, which each get a copy of a plain variable.
  const start = { x: 0 };
  return Gesture.Fling()
    .withTestId('myBetsFling')
    .direction(Directions.LEFT | Directions.RIGHT)
    .runOnJS(true)
    .onBegin(({ x }) => {
      start.x = x;
    })
    .onEnd(({ x }, isFling) => {
      if (!isFling) return;
      onChange.current(x < start.x ? MY_BET_TAB_STATUS.COMPLETED : MY_BET_TAB_STATUS.OPEN);
    });
}
