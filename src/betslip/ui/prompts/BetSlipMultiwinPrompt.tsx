import {
  betSlipIsMultiwinRecalculateAvailableSelector,
  betSlipIsMultiwinTabSelectedSelector,
  useBetSlipStore,
  useIsMultiwinEnabled,
} from '@/betslip/model';
import { Box, Button, Text } from '@/kit/ui';
import { RazoruzuTrans } from '@/ui/text';
import { BOLD } from '../marks';
import { useScrollToEndOnMount } from '../selections/BetSlipListProvider';

/** The server's offer to split the bet into tickets that stay under the tax on winnings. */
export function BetSlipMultiwinPrompt() {
  const isEnabled = useIsMultiwinEnabled();
  const isOffered = useBetSlipStore(betSlipIsMultiwinRecalculateAvailableSelector);
  const isOnTab = useBetSlipStore(betSlipIsMultiwinTabSelectedSelector);

  if (!isEnabled || !isOffered) return null;
  return isOnTab ? <BetSlipMultiwinRecalculate /> : <BetSlipMultiwinToggle />;
}

function BetSlipMultiwinToggle() {
  useScrollToEndOnMount();
  return (
    <Prompt
      description="sb_betSlipMessages:multiwin.toggle.description"
      buttonTitle="sb_betSlipMessages:multiwin.toggle.buttonTitle"
      testID="betSlipMultiwinToggle"
    />
  );
}

function BetSlipMultiwinRecalculate() {
  return (
    <Prompt
      description="sb_betSlipMessages:multiwin.recalculate.description"
      buttonTitle="sb_betSlipMessages:multiwin.recalculate.buttonTitle"
      testID="betSlipMultiwinRecalculate"
    />
  );
}

function Prompt(props: { description: string; buttonTitle: string; testID: string }) {
  return (
    <Box className="flex-row items-center gap-3 rounded-sm bg-primary/10 px-3 py-2.5">
      <Text className="flex-1 text-md leading-4.5 text-primary">
        <RazoruzuTrans i18nKey={props.description} components={{ b: BOLD }} />
      </Text>
      <Button
        variant="outlinePrimary"
        className="px-3"
        onPress={() => useBetSlipStore.getState().recalculateMultiwin()}
        testID={props.testID}
      >
        <RazoruzuTrans i18nKey={props.buttonTitle} components={{ b: BOLD }} />
      </Button>
    </Box>
  );
}
