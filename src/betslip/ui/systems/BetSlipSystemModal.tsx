/*
 * Lets the user choose systems in a draft and hands that draft over as a whole. The draft lives in
 * usePendingChoice and begins as the slip's own choice. The checkboxes and the count below them
 * are drawn from it, and Cancel has no handler that writes, so the draft goes no further.
 */
import { useState } from 'react';
import { useRazoruzuTranslation } from '@/app/i18n';
import {
  betSlipCombinationsListSelector,
  betSlipIsSystemActiveSelector,
  betSlipSelectedCombinationsSelector,
  useBetSlipStore,
  useBetSlipStoreWithEq,
} from '@/betslip/model';
import { useReadableState } from '@/kit/hooks';
import { Box, Text, TouchableView } from '@/kit/ui';
import { CheckMark } from '@/ui/form';
import { Modal } from '@/ui/modal';
import { BetSlipSystemTotalCombinations } from './BetSlipSystemTotalCombinations';

/** Nothing reaches the slip before Confirm. */
export function BetSlipSystemModal() {
  const { t } = useRazoruzuTranslation();
  const systems = useBetSlipStoreWithEq(betSlipCombinationsListSelector);
  // Decides whether Confirm can be pressed, and its test id as well. The boxes stay usable either
  // way.
  const isActive = useBetSlipStore(betSlipIsSystemActiveSelector);
  const { ticked, readTicked, toggle } = usePendingChoice();

  return (
    <Modal
      displayOnTop
      header={t('sb_betSlip:selectSystems')}
      content={
        <Box className="gap-3" testID="bet-slip-system-modal">
          <Box className="flex-row flex-wrap" testID="bet-slip-system-modal-list">
            {systems.map(({ type, combinationNumber }) => (
              <TouchableView
                key={type}
                role="checkbox"
                aria-checked={Boolean(ticked[type])}
                className="h-10 w-1/3 flex-row items-center gap-2"
                onPress={() => toggle(type, combinationNumber)}
                testID={`systemCheckbox_${type}`}
              >
                <CheckMark isChecked={Boolean(ticked[type])} size={20} />
                <Text className="font-medium">{type}</Text>
              </TouchableView>
            ))}
          </Box>
          <BetSlipSystemTotalCombinations preSelectedCombinations={ticked} />
          <Text className="text-md leading-4.5 text-muted-foreground">
            {t('sb_betSlip:bankerHelp')}
          </Text>
        </Box>
      }
      actionButtons={[
        {
          children: t('sb_base:confirm'),
          disabled: !isActive,
          // Asks for the draft at the moment of the press. The ticked of this render would miss a
          // tick made just before Confirm, when React has not rendered in between.
          onPress: () => useBetSlipStore.getState().updateSelectedCombinations(readTicked()),
          testID: `${isActive ? 'active' : 'disabled'}SystemsConfirmButton`,
        },
        { children: t('sb_base:cancel'), variant: 'outline', testID: 'systemsCancelButton' },
      ]}
    />
  );
}

/** The ticks start from the slip's choice, and again whenever that changes under them. */
function usePendingChoice() {
  // The check below compares by reference, so this has to stay the same object as long as the
  // choice is equal. A new object in each render would put the draft back every time and never let
  // rendering settle.
  const chosen = useBetSlipStoreWithEq(betSlipSelectedCombinationsSelector);
  const [followed, setFollowed] = useState(chosen);
  // The draft maps a system to its number of bets, the shape the slip's own choice has. A system
  // that is missing from it is not ticked.
  const [ticked, setTicked, readTicked, followTicked] = useReadableState(chosen);
  // Done while rendering and not in an effect, so React starts over before old ticks can be seen.
  // Setting followed makes the check false on the next pass. A choice changed in the slip replaces
  // the whole draft, ticks not yet confirmed included.
  if (followed !== chosen) {
    setFollowed(chosen);
    followTicked(chosen);
  }

  function toggle(system: string, bets: number) {
    const { [system]: _, ...others } = readTicked();
    setTicked(ticked[system] ? others : { ...others, [system]: bets });
  }

  return { ticked, readTicked, toggle };
}
