import { useRazoruzuTranslation } from '@/app/i18n';
import { BaseEventAnimatedWrapper } from '@/event-items';
import { useSportHierarchyDetails } from '@/hierarchy';
import { fedListStatusSelector } from '@/kit/fed-list';
import { reconnect } from '@/kit/network';
import { Box, Text } from '@/kit/ui';
import { usePopularEventsStore, usePopularOffer } from '@/offer/popular';
import { SkeletonWrapper } from '@/ui/skeleton';
import { BetBuilderOfTheDayList } from '../bet-builder-of-the-day/BetBuilderOfTheDayList';
import { ComboOfTheDayList } from '../combo-of-the-day/ComboOfTheDayList';
import { comboOfTheDayFeed } from '../combo-of-the-day/feed';
import { playerPropsFeed } from '../player-props/feed';
import { PlayerPropsList } from '../player-props/PlayerPropsList';
import { useTipsFeed } from '../sections/createTipsFeed';
import { useAfterFirstPrices } from '../useAfterFirstPrices';
import { useCardHeights } from './cardSizes';
import { PopularEvent } from './PopularEvent';
import {
  BottomListSkeletons,
  CardSkeletons,
  UpperListSkeletons,
} from './PopularEventsListSkeletons';
import { useUpperEventIds } from './usePopularIds';

/** As many as fit under the banners and the quick links. */
const FIRST_SCREEN_CARDS = 2;

/**
 * The operator's choice of events, live while the page has focus: the first popular cards and
 * the three rows of tips. The other popular cards are the rows of `HomeList`.
 */
export function PopularEvents({ withMarginTop = true }: { withMarginTop?: boolean }) {
  usePopularOffer();
  // Asked for whatever the flags say: those only hide the sections.
  useTipsFeed(comboOfTheDayFeed);
  useTipsFeed(playerPropsFeed);
  // The cards' headers need these names: they are fetched while the list is awaited.
  useSportHierarchyDetails();
  const status = usePopularEventsStore(fedListStatusSelector);
  const ids = useUpperEventIds();
  const { large } = useCardHeights();
  const renderedIds = useAfterFirstPrices() ? ids : ids.slice(0, FIRST_SCREEN_CARDS);

  return (
    <Box testID="popular-events" className={withMarginTop ? 'mt-3' : undefined}>
      {(status === 'loading' || status === 'unavailable') && (
        <SkeletonWrapper isLoading onRetry={reconnect} layoutSkeleton={<UpperListSkeletons />} />
      )}
      {status === 'ready' && (
        <>
          <PopularEventsTitle />
          {renderedIds.map((id, place) => (
            <PopularEvent key={id} eventId={id} place={place} minHeight={large} />
          ))}
          <Box className="px-2">
            <CardSkeletons height={large} count={ids.length - renderedIds.length} />
          </Box>
        </>
      )}
      <ComboOfTheDayList />
      <BetBuilderOfTheDayList />
      <PlayerPropsList />
      {status === 'loading' && <BottomListSkeletons />}
    </Box>
  );
}

function PopularEventsTitle() {
  const { t } = useRazoruzuTranslation();
  return (
    <BaseEventAnimatedWrapper className="px-2">
      <Text as="h2" className="text-xl leading-5 font-semibold">
        {t('sb_base:popular')}
      </Text>
    </BaseEventAnimatedWrapper>
  );
}
