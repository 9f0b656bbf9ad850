import { useEvent } from '@/offer/event';
import { unifiedEventDataScoreSelector, useEventDataStoreWithEq } from '../row-data';
import { ScoreBlock } from './ScoreBlock';

export function LiveEventScore() {
  const { eventId } = useEvent();
  const score = useEventDataStoreWithEq(unifiedEventDataScoreSelector);
  return <ScoreBlock eventId={eventId} score={score} />;
}
