import { Box } from '@/kit/ui';
import { useTheme } from '@/ui/theme';
import { MyBetStatus } from '../card/figures/MyBetStatus';
import { MyBetWinAmount } from '../card/figures/MyBetWinAmount';
import { MyBetPlaceTime } from '../card/MyBetPlaceTime';
import { MyBetItemSummaryBadges } from '../card/summary/MyBetItemSummaryBadges';
import { MyBetPlayedSystems } from '../card/summary/MyBetPlayedSystems';
import { MyBetTotalOdds } from '../card/summary/MyBetTotalOdds';

export function ShareMyBetSummaryBox() {
  const { lineHeight } = useTheme().theme.fonts.default;
  return (
    <Box className="gap-1 rounded-sm bg-base-400 px-2 py-1" testID="shared-my-bet-summary-box">
      <Box className="flex-row flex-wrap items-center justify-between gap-x-2">
        <MyBetStatus />
        <MyBetPlaceTime style={{ lineHeight }} />
      </Box>
      <Box className="flex-row items-end gap-2">
        <Box className="flex-1 flex-row flex-wrap gap-x-4">
          <MyBetPlayedSystems />
          <MyBetTotalOdds />
        </Box>
        <Box className="items-end gap-1">
          <MyBetItemSummaryBadges />
          <MyBetWinAmount />
        </Box>
      </Box>
    </Box>
  );
}
