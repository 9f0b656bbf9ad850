/*
 * Draws the lines about the event that both kinds of card share, and the placeholder they show
 * while data is absent. Each part falls back by itself: the date without a selection, the name
 * without an event name, the pictures when neither icon is found. The icons are not on the
 * selection but are looked up in the sport hierarchy, by paths built from the selection's node
 * ids.
 */
import { DATE_FORMATS, useDateFormats } from '@/app/format';
import type { BetSlipSelection } from '@/betslip/model';
import { useSportHierarchyDetails } from '@/hierarchy';
import { Box, Text } from '@/kit/ui';
import { Fantasy } from '@/ui/icons';
import { LegacyImage } from '@/ui/images';
import { SkeletonLoader } from '@/ui/skeleton';
import { prepareSportHierarchyPath } from '@/vocabulary';

const PICTURE = {
  width: 11,
  height: 11,
  priority: 'high',
  fallback: '/system/flags/International.svg',
} as const;

interface Props {
  /** Absent until the server has priced it. */
  selection: BetSlipSelection | undefined;
  /**
   * Set on the text and not on the placeholder, so finding it means that the data has arrived.
   */
  testID: string;
}

export function BetSlipItemDate({ selection, testID }: Props) {
  // Has to stay above the early return, since hooks must run in the same order whether or not the
  // selection is there.
  const { getFormattedDate } = useDateFormats();
  if (!selection) return <Placeholder height={16} width={50} />;
  // An outright shows its day without a time; other events show the hour and minute as well.
  const format = selection.outright
    ? DATE_FORMATS.FORMAT_DAY_MONTH_YEAR
    : DATE_FORMATS.FORMAT_HH_MM_DAY_MONTH_YEAR;
  return (
    <Text className="shrink text-md leading-5 text-base-100" testID={testID}>
      {getFormattedDate(selection.date, format)}
    </Text>
  );
}

/** The icons and the name of the event. */
export function BetSlipItemInfo({ selection, testID }: Props) {
  return (
    <Box className="min-h-5 flex-row items-center gap-1.5">
      {selection?.fantasy ? (
        <Fantasy width={14} />
      ) : (
        <BetSlipItemFlag
          sportPath={selection?.sportNodeId ?? ''}
          competitionPath={prepareSportHierarchyPath(
            selection?.sportNodeId,
            selection?.categoryNodeId,
            selection?.competitionNodeId,
          )}
        />
      )}
      {selection?.eventName ? (
        <Text className="shrink leading-5 font-medium" testID={testID}>
          {selection.eventName}
        </Text>
      ) : (
        <Placeholder height={12} width={200} />
      )}
    </Box>
  );
}

/**
 * Without a selection the sport path is an empty string, and getDetail is still called with it.
 * Its result is read at once, so it has to return an object for an unknown path too.
 */
function BetSlipItemFlag(paths: { sportPath: string; competitionPath: string }) {
  const { getDetail } = useSportHierarchyDetails();
  const sport = getDetail(paths.sportPath).icon;
  const flag = getDetail(paths.competitionPath).icon;

  // One icon is enough to leave the placeholder out; the other is then simply not drawn.
  if (!sport && !flag) return <Placeholder height={12} width={20} />;
  return (
    <Box className="flex-row items-center">
      {sport ? <LegacyImage {...PICTURE} src={`/graphical/sport/${sport}.svg`} /> : null}
      {flag ? (
        <Box className="-ml-1 overflow-hidden rounded-full border border-base-600">
          <LegacyImage {...PICTURE} src={`/system/flags/${flag}.svg`} />
        </Box>
      ) : null}
    </Box>
  );
}

/**
 * LIGHTER is declared further down. That works because it is read when the component renders,
 * after the module has loaded.
 */
export function Placeholder({ height, width }: { height: number; width: number }) {
  return <SkeletonLoader height={height} minWidth={width} wrapperStyle={LIGHTER} />;
}

/** The usual placeholder has the colour of the list's ground. */
const LIGHTER = { alignSelf: 'center', backgroundColor: 'rgba(255, 255, 255, 0.08)' } as const;
