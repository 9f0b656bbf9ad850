/*
 * Maps a status to an icon and a translated label, for whole bets as well as single legs.
 */
import { View } from 'react-native';
import { useRazoruzuTranslation } from '@/app/i18n';
import {
  CheckSquareIcon,
  CloseSquareIcon,
  type IconComponent,
  ReturnedSquareIcon,
  TotallyCashedOutIcon,
} from '@/ui/icons';
import type { BetStatus } from '../../model/vocabulary';

/**
 * Void and cancelled share an icon and differ only in the label. Statuses left out, open and
 * manually settled, draw nothing.
 */
const RESULTS: Partial<Record<BetStatus, { Icon: IconComponent; label: string }>> = {
  WIN: { Icon: CheckSquareIcon, label: 'sb_myBets:status.won' },
  LOSE: { Icon: CloseSquareIcon, label: 'sb_myBets:status.lost' },
  VOID: { Icon: ReturnedSquareIcon, label: 'sb_myBets:status.void' },
  CANCEL: { Icon: ReturnedSquareIcon, label: 'sb_myBets:status.cancelled' },
  TOTALLY_CASHED_OUT: { Icon: TotallyCashedOutIcon, label: 'sb_myBets:status.cashedOut' },
};

/** How a bet or a leg has ended. Nothing while it is open. */
export function MyBetStatusIcon({ status }: { status: BetStatus | undefined }) {
  const { t } = useRazoruzuTranslation();
  const result = status && RESULTS[status];
  if (!result) return null;

  // The label is the accessible name of the wrapper, since the icon itself carries no text for a
  // screen reader.
  return (
    <View accessible role="img" aria-label={t(result.label)}>
      <result.Icon width={24} height={24} />
    </View>
  );
}
