import { useRazoruzuTranslation } from '@/app/i18n';
import { getHitSlop, Text, TouchableView } from '@/kit/ui';
import { Close } from '@/ui/icons';
import type { DateRange } from './dateRange';
import { useDayText } from './useDayText';

/** The chosen dates. A press drops them. */
export function DateFilterChip({ range, onPress }: { range: DateRange; onPress: () => void }) {
  const { t } = useRazoruzuTranslation();
  const dayText = useDayText();

  return (
    <TouchableView
      accessibilityHint={t('sb_myBets:clearFilter')}
      hitSlop={getHitSlop({ height: 32 })}
      onPress={() => onPress()}
      className="mx-2 mt-3 min-h-8 flex-row items-center gap-2 self-start rounded-sm bg-muted px-2"
      testID="myBetsDateFilterChip"
    >
      <Text className="shrink text-md text-base-100">
        {`${t('sb_myBets:from')} `}
        <Text className="text-md font-semibold">{dayText(range.from)}</Text>
        {` ${t('sb_myBets:to')} `}
        <Text className="text-md font-semibold">{dayText(range.to)}</Text>
      </Text>
      <Close width={14} />
    </TouchableView>
  );
}
