import type { ReactElement } from 'react';
import { View } from 'react-native';
import { useIsNear } from '@/kit/lists';

/** These come with their card, so that a short market is never seen without its rows. */
const FIRST_ROWS = 3;
/** An odds button with its insets and the divider. */
const ROW = { minHeight: 53 };

/**
 * The keyed rows of a card. A market can have a hundred, which would stall the scrolling if they
 * mounted together: each keeps its room, and mounts when it comes near the screen.
 */
export function NearRows({ children }: { children: ReactElement[] }) {
  return children.map((row, place) => (
    <NearRow key={row.key} place={place}>
      {row}
    </NearRow>
  ));
}

function NearRow({ place, children }: { place: number; children: ReactElement }) {
  const [view, isNear] = useIsNear({ once: true, place });
  return (
    <View ref={view} collapsable={false} style={ROW}>
      {(isNear || place < FIRST_ROWS) && children}
    </View>
  );
}
