/*
 * Shows a statistics page in a web view whose height follows its content. The address joins the
 * base, the customer's language and a path made from the subject; nothing is drawn for a sport on
 * the disabled list or without a base address.
 */
import { STATISTICS_WIDGET_URL } from '@/app/endpoints';
import { FEATURES, isListedInFeatureSelector, useFeaturesStore } from '@/app/flags';
import { useLanguage, useRazoruzuTranslation } from '@/app/i18n';
import { Skeleton } from '@/ui/skeleton';
import { WebView } from '@/ui/web-view';
import { getStatisticsPath, type StatisticsSubject } from './addresses';

/**
 * Exported so that a caller can leave out its own frame or tab by the same rule.
 */
export const useAreStatisticsDisabled = (sportId: string) =>
  useFeaturesStore(isListedInFeatureSelector(FEATURES.DISABLED_STATISTICS_SPORT_IDS, sportId));

/** The statistics provider's page of a match, else of its season, else of its sport. */
export function Statistics(subject: StatisticsSubject) {
  // Both hooks run before the early return, which keeps their order the same in each render.
  const language = useLanguage();
  const isDisabled = useAreStatisticsDisabled(subject.sportId);
  if (isDisabled || !STATISTICS_WIDGET_URL) return null;
  return (
    <StatisticsFrame
      statisticsUrl={`${STATISTICS_WIDGET_URL}/${language}/${getStatisticsPath(subject)}`}
    />
  );
}

function StatisticsFrame({ statisticsUrl }: { statisticsUrl: string }) {
  const { t } = useRazoruzuTranslation();
  return (
    <WebView
      src={statisticsUrl}
      title={t('sb_live:widget.statistics')}
      height="content"
      loading={<Skeleton className="flex-1 rounded-none" />}
      testID="statistics-frame"
    />
  );
}
