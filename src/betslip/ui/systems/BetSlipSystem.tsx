/*
 * Shows the systems chosen for the slip as removable chips, with the number of combinations below.
 * Pressing the row opens the modal in which the choice is made, while a chip's cross removes its
 * system straight from the store. Both ways end in the store's list, from which the row is drawn
 * again.
 */
import { StyleSheet } from 'react-native';
import { useRazoruzuTranslation } from '@/app/i18n';
import {
  betSlipIsSystemActiveSelector,
  betSlipSelectedCombinationsListSelector,
  useBetSlipStore,
  useBetSlipStoreWithEq,
} from '@/betslip/model';
import { openModal } from '@/kit/modals';
import { cn } from '@/kit/styles';
import { Box, Text, TouchableView } from '@/kit/ui';
import { Chevron } from '@/ui/chevron';
import { Close } from '@/ui/icons';
import { IconButton } from '@/ui/primitives';
import { Colors } from '@/ui/theme';
import { SLIP_MODALS } from '../sheet/modals';
import { BetSlipSystemModal } from './BetSlipSystemModal';
import { BetSlipSystemTotalCombinations } from './BetSlipSystemTotalCombinations';

/**
 * Three chosen systems still get a chip each. A fourth replaces them all with one wide chip that
 * gives only the number, and single systems can then be removed only in the modal.
 */
const MOST_CHIPS = 3;
const CHIP = 'h-7 flex-row items-center rounded-full bg-primary';
const CHIP_TEXT = 'text-md font-bold text-primary-foreground';

export function BetSlipSystem() {
  const isActive = useBetSlipStore(betSlipIsSystemActiveSelector);
  // Outside an active system neither the row nor the count is rendered.
  if (!isActive) return null;
  return (
    <Box className="gap-2" testID="betslipSystem">
      <BetSlipSystemCombinations />
      <BetSlipSystemTotalCombinations />
    </Box>
  );
}

/** The chips lie over the row's button and not in it: a button may not hold others. */
function BetSlipSystemCombinations() {
  const { t } = useRazoruzuTranslation();
  // An empty list changes the row in two ways: the border takes the primary colour, and the prompt
  // appears in the place the chips would cover.
  const chosen = useBetSlipStoreWithEq(betSlipSelectedCombinationsListSelector);

  return (
    <Box>
      <TouchableView
        aria-label={t('sb_betSlip:selectSystems')}
        className={cn(
          'h-11 flex-row items-center justify-end rounded-sm border bg-background pr-2 pl-3',
          chosen.length > 0 ? 'border-border' : 'border-primary',
        )}
        onPress={() => openModal(SLIP_MODALS.SYSTEMS, <BetSlipSystemModal />)}
        testID="selectCombinationInput"
      >
        {chosen.length === 0 && <Text className="flex-1">{t('sb_betSlip:selectSystems')}</Text>}
        <Chevron direction="up" />
      </TouchableView>
      <Box
        className="absolute inset-y-0 right-10 left-2 flex-row items-center gap-2"
        style={styles.onlyButtons}
      >
        {chosen.length > MOST_CHIPS ? (
          <Box className={cn(CHIP, 'flex-1 px-3')} style={styles.untouchable}>
            <Text className={CHIP_TEXT}>
              {t('sb_betSlip:selectedSystemsNumber', { selectedSystemsNumber: chosen.length })}
            </Text>
          </Box>
        ) : (
          chosen.map(({ type }) => <Chip key={type} system={type} />)
        )}
      </Box>
    </Box>
  );
}

/**
 * The type lets touches through to the row below, so a tap on it opens the modal, and only the
 * cross removes the system. With hitSlop at 0 the cross does not reach out over the type beside
 * it.
 */
function Chip({ system }: { system: string }) {
  const { t } = useRazoruzuTranslation();
  return (
    <Box className={CHIP} style={styles.onlyButtons}>
      <Box className="pl-3" style={styles.untouchable}>
        <Text className={CHIP_TEXT}>{system}</Text>
      </Box>
      <IconButton
        icon={Close}
        width={12}
        color={Colors.dark800}
        hitSlop={0}
        aria-label={t('sb_betSlip:remove', { name: system })}
        className="size-7 items-center justify-center"
        onPress={() => useBetSlipStore.getState().removeSelectedCombination(system)}
        testID={`removeSystemSelectionButton-${system}`}
      />
    </Box>
  );
}

/**
 * "none" takes a view and all inside it out of touch handling, while "box-none" takes out the view
 * but leaves its children pressable. The chips' layer is drawn after the row's button and covers
 * much of it, so without these styles it would catch the taps meant to open the modal.
 */
const styles = StyleSheet.create({
  untouchable: { pointerEvents: 'none' },
  onlyButtons: { pointerEvents: 'box-none' },
});
