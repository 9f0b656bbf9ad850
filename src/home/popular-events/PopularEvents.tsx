import { useRazoruzuTranslation } from '@/app/i18n';
import { BaseEventAnimatedWrapper } from '@/event-items';
import { useSportHierarchyDetails } from '@/hierarchy';
import { fedListStatusSelector } from '@/kit/fed-list';
import { Box, Text } from '@/kit/ui';
import { POPULAR_LIST_LENGTHS, usePopularEventsStore, usePopularOffer } from '@/offer/popular';
import { PopularEvent } from './PopularEvent';
import { PopularEventsBottomList } from './PopularEventsBottomList';
import { PopularEventsListSkeletons } from './PopularEventsListSkeletons';

/** The operator's choice of events, live while the page has focus. Nothing if it makes none. */
export function PopularEvents() {
  usePopularOffer();
  // The cards' headers need these names: they are fetched while the list is awaited.
  useSportHierarchyDetails();
  const status = usePopularEventsStore(fedListStatusSelector);
  const ids = usePopularEventsStore((state) => state.ids) ?? [];

  return (
    <Box testID="popular-events" className="mt-3">
      {status === 'loading' && <PopularEventsListSkeletons />}
      {status === 'ready' && (
        <>
          <PopularEventsTitle />
          {ids.slice(0, POPULAR_LIST_LENGTHS.UPPER).map((id, place) => (
            <PopularEvent key={id} eventId={id} place={place} />
          ))}
          <PopularEventsBottomList eventIds={ids.slice(POPULAR_LIST_LENGTHS.UPPER)} />
        </>
      )}
    </Box>
  );
}

function PopularEventsTitle() {
  const { t } = useRazoruzuTranslation();
  return (
    <BaseEventAnimatedWrapper>
      <Text as="h2" className="text-xl leading-5 font-semibold">
        {t('sb_base:popular')}
      </Text>
    </BaseEventAnimatedWrapper>
  );
}
