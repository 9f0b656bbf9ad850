/*
 * Renders the period columns of a score from the row's store, with the sport's layout deciding
 * which periods appear and how they are titled.
 */
import { useRazoruzuTranslation } from '@/app/i18n';
import { ownValue } from '@/kit/data';
import { PERIOD_TYPE } from '@/vocabulary';
import { unifiedEventDataPeriodScoresSelector, useEventDataStoreWithEq } from '../row-data';
import { ScoreColumn } from './ScoreColumn';
import type { ScoreLayout } from './scoreLayouts';

const OWN_TITLES = {
  [PERIOD_TYPE.OVERTIME]: 'sb_sports:overtime',
  [PERIOD_TYPE.PENALTIES]: 'sb_sports:penalties',
};

/** A column for each half, quarter or set. */
export function PeriodScores({ periods: kind, label = '' }: ScoreLayout) {
  const { t } = useRazoruzuTranslation();
  const periods = useEventDataStoreWithEq(unifiedEventDataPeriodScoresSelector);

  // `slice(-1)` keeps just the last period, `slice(0)` all of them; with no periods both give an
  // empty list.
  return periods
    .slice(kind === 'last' ? -1 : 0)
    .map(({ periodNumber, periodType, ...pair }, at) => {
      // An own title replaces label and number together; under `numbered`, overtime keeps its
      // number like any other period.
      const ownTitle = kind === 'named' && ownValue(OWN_TITLES, periodType);
      return (
        <ScoreColumn
          key={at}
          {...pair}
          title={ownTitle ? t(ownTitle) : t(label) + periodNumber}
          titleTestId={`periodScoreTitle${kind === 'last' ? '' : periodNumber}`}
        />
      );
    });
}
