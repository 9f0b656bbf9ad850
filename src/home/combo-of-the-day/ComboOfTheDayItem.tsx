/*
 * Draws the card of one combo: its title, a link to the details, the list of its selections and a
 * button with the total odds. Only the id is handed down, and each part reads what it needs from
 * the feed's store. The same list and button are used again in the details, where they may outlast
 * the combo itself.
 */
import { useRazoruzuTranslation } from '@/app/i18n';
import { Box } from '@/kit/ui';
import { prepareRefIdFromIds } from '@/vocabulary';
import { CardText } from '../sections/CardText';
import { DetailsLink } from '../sections/DetailsLink';
import { ReadyBetButton } from '../sections/ReadyBetButton';
import { openDetails } from '../sections/readyBets';
import { ComboOfTheDaySelectionList } from './ComboOfTheDaySelectionList';
import { comboOfTheDayFeed, useComboOfTheDayStore, useComboOfTheDayStoreWithEq } from './feed';

export function ComboOfTheDayItem({ cotdId }: { cotdId: string }) {
  const { t } = useRazoruzuTranslation();
  const title = useComboOfTheDayStore((state) => state.items.get(cotdId)?.title);

  return (
    <Box
      testID={`cotd-item-${cotdId}`}
      className="flex-1 overflow-hidden rounded-sm border border-border bg-card"
    >
      <Box testID="cotd-header" className="h-text-9 flex-row items-center gap-2 bg-background px-2">
        <Box testID="cotd-header-title-wrapper" className="flex-1">
          <CardText testID="cotd-header-title" className="font-semibold">
            {title}
          </CardText>
        </Box>
        <DetailsLink
          testID="cotd-details-button"
          title={t('sb_base:details')}
          onPress={() => openComboDetails(cotdId)}
        />
      </Box>
      <Box className="flex-1 gap-1 p-2">
        <ComboOfTheDaySelectionList cotdId={cotdId} />
        <ComboOfTheDayOddsButton cotdId={cotdId} />
      </Box>
    </Box>
  );
}

/**
 * Reads the store once, at the press. The title and `oddsWhenGone` therefore stay as they were,
 * while the button goes on following the store.
 */
function openComboDetails(cotdId: string) {
  const combo = comboOfTheDayFeed.list.getState().items.get(cotdId);
  openDetails('ComboOfTheDayDetailsModal', {
    title: combo?.title ?? '',
    legs: <ComboOfTheDaySelectionList cotdId={cotdId} />,
    button: <ComboOfTheDayOddsButton cotdId={cotdId} oddsWhenGone={combo?.totalOdds} />,
  });
}

interface ButtonProps {
  cotdId: string;
  /** The odds to show in details that are still open when the combo has been withdrawn. */
  oddsWhenGone?: number;
}

/**
 * Once the combo has gone, `refIds` is empty and the odds fall back to `oddsWhenGone`, which the
 * card itself does not pass.
 */
function ComboOfTheDayOddsButton({ cotdId, oddsWhenGone }: ButtonProps) {
  const { t } = useRazoruzuTranslation();
  const odds = useComboOfTheDayStore((state) => state.items.get(cotdId)?.totalOdds);
  // The selector builds a new array at each run, so a comparison by identity would see a change
  // every time.
  const refIds = useComboOfTheDayStoreWithEq((state) =>
    (state.items.get(cotdId)?.items ?? []).map((leg) =>
      prepareRefIdFromIds(leg.eventId, leg.marketId, leg.selectionId),
    ),
  );

  // One leg without a name makes this false. `every` is true for an empty list, so a withdrawn
  // combo counts as named.
  const isNamed = useComboOfTheDayStore((state) =>
    (state.items.get(cotdId)?.items ?? []).every((leg) => leg.selectionName),
  );

  return (
    <ReadyBetButton
      testID="cotd-selection"
      refIds={refIds}
      isNamed={isNamed}
      odds={odds ?? oddsWhenGone}
      additionalText={t('sb_base:addComboBet')}
    />
  );
}
