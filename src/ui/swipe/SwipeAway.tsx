import { type ReactNode, useRef, useState } from 'react';
import { Dimensions } from 'react-native';
import Swipeable, { type SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';
import { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { Delete, type IconComponent } from '@/kit/icons';
import { AnimatedBox } from '@/kit/motion';
import { cn } from '@/kit/styles';
import { Box } from '@/kit/ui';
import { Colors } from '@/ui/theme';

const FRICTION = 1.3;
const THRESHOLD = Dimensions.get('screen').width * 0.4;

/** What a swipe uncovers. */
interface Action {
  /** Where the finger goes. */
  towards: 'left' | 'right';
  color: string;
  icon: IconComponent;
  iconColor: string;
}

const REMOVE: Action = {
  towards: 'left',
  color: Colors.status.dangerous1,
  icon: Delete,
  iconColor: Colors.white,
};

interface Props {
  onSwipe: () => void;
  /** Without it a swipe to the left uncovers a red bin. */
  action?: Action;
  enabled?: boolean;
  children: ReactNode;
}

/** A row that acts when it is swiped far enough. It never stays open: offer a button as well. */
export function SwipeAway({ onSwipe, action = REMOVE, enabled, children }: Props) {
  const row = useRef<SwipeableMethods>(null);
  // Most rows are never swiped. Their panel only holds its room, by which the row measures its way.
  const [wasDragged, setWasDragged] = useState(false);
  const drawPanel = (progress: SharedValue<number>) => (
    <Box aria-hidden className={cn('w-full', action.towards === 'left' && 'items-end')}>
      {wasDragged && <Panel {...action} progress={progress} />}
    </Box>
  );

  return (
    <Swipeable
      ref={row}
      enabled={enabled}
      friction={FRICTION}
      leftThreshold={THRESHOLD}
      rightThreshold={THRESHOLD}
      renderLeftActions={action.towards === 'right' ? drawPanel : undefined}
      renderRightActions={action.towards === 'left' ? drawPanel : undefined}
      onSwipeableOpenStartDrag={() => setWasDragged(true)}
      onSwipeableWillOpen={() => {
        row.current?.close();
        onSwipe();
      }}
    >
      {children}
    </Swipeable>
  );
}

function Panel(props: Action & { progress: SharedValue<number> }) {
  const { towards, color, icon: Icon, iconColor, progress } = props;
  const uncovered = useAnimatedStyle(() => ({ width: `${progress.get() * 100}%` }));

  return (
    <AnimatedBox style={[{ flex: 1 }, uncovered]}>
      <Box
        className={cn(
          'flex-1 justify-center overflow-hidden rounded-sm',
          towards === 'left' ? 'ml-2' : 'mr-2 items-end',
        )}
        style={{ backgroundColor: color }}
      >
        <Icon width={20} color={iconColor} style={{ marginHorizontal: 24 }} />
      </Box>
    </AnimatedBox>
  );
}
