import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useRazoruzuTranslation } from '@/app/i18n';
import { useTheme } from '@/ui/theme';
import type { EventID } from '@/vocabulary';
import { EventBaseScore } from './EventBaseScore';
import type { Score, ScoreColumn } from './scoreColumns';
import { WhoPlaysLive } from './WhoPlaysLive';

/** The score of a live event, whichever feed it came by. */
export function ScoreBlock({ eventId, score }: { eventId: EventID; score: Score | undefined }) {
  if (!score) return null;
  const { server, columns } = score;

  return (
    <View style={styles.columns}>
      {!!server && <WhoPlaysLive server={server} />}
      {columns.map((column, at) => (
        <MemoColumn key={at} {...column} eventId={eventId} isFinal={at === columns.length - 1} />
      ))}
    </View>
  );
}

// The React Compiler does not memoise elements that are made in a loop: without this a point would
// render every column.
const MemoColumn = memo(Column);

function Column(props: ScoreColumn & { eventId: EventID; isFinal: boolean }) {
  const { label, periodNumber = '', isFirstLit, isFinal, ...column } = props;
  const { t } = useRazoruzuTranslation();
  const { brandYellow, white, dark100 } = useTheme().theme.colors;
  const [lit, plain] = isFinal ? [brandYellow, white] : [white, dark100];

  return (
    <EventBaseScore
      {...column}
      title={t(label) + periodNumber}
      isFinalScore={isFinal}
      firstScoreColor={isFirstLit ? lit : plain}
      secondScoreColor={isFirstLit ? plain : lit}
    />
  );
}

const styles = StyleSheet.create({ columns: { flexDirection: 'row', gap: 4 } });
