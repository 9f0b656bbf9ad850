/*
 * Offers ready stakes as a row of chips above the phone's keyboard while the stake is being
 * entered. The chip to mark comes from the text still being typed or, without one, from the slip's
 * stake. A tapped chip goes through the stake field's set, which drops the pending text and writes
 * the amount at once.
 */
import {
  betSlipIsStakeFocusedSelector,
  betSlipRawStakeSelector,
  useBetSlipConfig,
  useBetSlipStore,
} from '@/betslip/model';
import { isMobile } from '@/kit/runMode';
import { Box } from '@/kit/ui';
import { keepsFocus } from '@/platform/keyboard';
import { BadgeTabs } from '@/ui/tabs';
import { useTheme } from '@/ui/theme';
import { formatStakeNumber } from '@/vocabulary';
import { useIsKeyboardShown } from '../sheet/keyboard';
import { type TypedFields, useTyped } from './useTypedFields';

/** The chips share the width where they fit, and scroll where they do not. */
const CHIP = { flexGrow: 1, paddingHorizontal: 4 };

export function BetSlipFooterPredefinedStakes({ fields }: { fields: TypedFields }) {
  const { predefinedStakes } = useBetSlipConfig();
  const stake = useBetSlipStore(betSlipRawStakeSelector);
  // Typed text wins over the stored stake even when it is empty, because "" is not undefined: it
  // becomes "0". A stored "20.00" becomes "20", so the trailing zeros do not keep it from matching
  // a chip's id.
  const typed = useTyped(fields).stake;
  const isStakeFocused = useBetSlipStore(betSlipIsStakeFocusedSelector);
  const isKeyboardShown = useIsKeyboardShown();
  const { fontSizes } = useTheme().theme;

  // The focus flag alone is not enough. The stake input sets it on focus, but its blur only
  // flushes the text, so the keyboard has to be up as well.
  if (!isMobile || !isKeyboardShown || !isStakeFocused || predefinedStakes.length === 0) {
    return null;
  }
  return (
    <Box {...keepsFocus}>
      <BadgeTabs
        scrollEnabled
        bottomSheetEnabled
        isRepeatable
        showsHorizontalScrollIndicator={false}
        size="md"
        variant="outlined"
        tabs={predefinedStakes.map(({ id, title }) => ({ id: String(id), title }))}
        // Without a stake the strip chooses its first chip.
        activeTabId={stake ? String(Number(typed ?? stake)) : null}
        onChange={(amount) => fields.stake.set(formatStakeNumber(amount))}
        tabStyle={CHIP}
        titleStyle={{ fontSize: fontSizes.md }}
        testID="betslip-predefined-stakes"
      />
    </Box>
  );
}
