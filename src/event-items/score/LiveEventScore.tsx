import { StyleSheet, View } from 'react-native';
import { useRazoruzuTranslation } from '@/app/i18n';
import { ownValue } from '@/kit/data';
import {
  type EventDataState,
  unifiedEventDataBasicScoreDataSelector,
  unifiedEventDataDartScoreDataSelector,
  unifiedEventDataHasMatchScoreSelector,
  unifiedEventDataHasPeriodScoreSelector,
  unifiedEventDataSportIdSelector,
  unifiedEventDataTennisScoreDataSelector,
  useEventDataStore,
  useEventDataStoreWithEq,
} from '../row-data';
import { PeriodScores } from './PeriodScores';
import { ScoreColumn } from './ScoreColumn';
import { SCORE_LAYOUTS } from './scoreLayouts';
import { WhoPlaysLive } from './WhoPlaysLive';

const SINGLE_COLUMNS = {
  game: ['sb_sports:gem', 'gemScoreTitle', unifiedEventDataTennisScoreDataSelector],
  leg: ['sb_sports:leg', 'legScoreTitle', unifiedEventDataDartScoreDataSelector],
  match: ['sb_sports:match', 'fullScoreTitle', unifiedEventDataBasicScoreDataSelector],
} as const;

/** The score of a live event in the columns of its sport; the match score always comes last. */
export function LiveEventScore() {
  const hasScore = useEventDataStore(unifiedEventDataHasMatchScoreSelector);
  const layout = useEventDataStore(layoutSelector);
  if (!hasScore) return null;

  return (
    <View style={styles.columns}>
      {layout?.hasServeMark && <WhoPlaysLive />}
      {layout?.points && <SingleScore of={layout.points} />}
      {layout && <PeriodScores {...layout} />}
      <SingleScore of="match" />
    </View>
  );
}

function SingleScore({ of }: { of: keyof typeof SINGLE_COLUMNS }) {
  const { t } = useRazoruzuTranslation();
  const [title, titleTestId, selector] = SINGLE_COLUMNS[of];
  const pair = useEventDataStoreWithEq(selector);
  return (
    <ScoreColumn
      {...pair}
      title={t(title)}
      titleTestId={titleTestId}
      isFinalScore={of === 'match'}
    />
  );
}

function layoutSelector(row: EventDataState) {
  if (!unifiedEventDataHasPeriodScoreSelector(row)) return undefined;
  return ownValue(SCORE_LAYOUTS, unifiedEventDataSportIdSelector(row) ?? '');
}

const styles = StyleSheet.create({ columns: { flexDirection: 'row', gap: 4 } });
