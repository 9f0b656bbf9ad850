import { useWindowDimensions } from 'react-native';
import { useEvent } from '@/offer/event';
import { useTheme } from '@/ui/theme';
import { unifiedEventDataScoreSelector, useEventDataStoreWithEq } from '../row-data';
import { ScoreBlock } from './ScoreBlock';
import { scoreRoomOf } from './scoreRoom';

interface Props {
  /** Of the line, if that is not as wide as the window. */
  lineWidth?: number;
  /** The width of the odds or badges in the same line. */
  besides?: number;
}

export function LiveEventScore({ lineWidth, besides }: Props) {
  const { eventId } = useEvent();
  const window = useWindowDimensions();
  const { boxScale } = useTheme().theme;
  const room = scoreRoomOf({ width: lineWidth ?? window.width, besides, boxScale });
  const score = useEventDataStoreWithEq(unifiedEventDataScoreSelector(room));
  return <ScoreBlock eventId={eventId} score={score} />;
}
