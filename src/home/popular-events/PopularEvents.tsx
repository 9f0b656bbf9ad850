import { useRazoruzuTranslation } from '@/app/i18n';
import { BaseEventAnimatedWrapper } from '@/event-items';
import { useSportHierarchyDetails } from '@/hierarchy';
import { fedListStatusSelector } from '@/kit/fed-list';
import { Box, Text } from '@/kit/ui';
import { usePopularEventsStore, usePopularOffer } from '@/offer/popular';
import { PopularEvent } from './PopularEvent';
import { PopularEventsListSkeletons } from './PopularEventsListSkeletons';
import { useUpperEventIds } from './usePopularIds';

/**
 * The operator's choice of events, live while the page has focus: its title and first cards. The
 * other cards are the rows of `HomeList`.
 */
export function PopularEvents() {
  usePopularOffer();
  // The cards' headers need these names: they are fetched while the list is awaited.
  useSportHierarchyDetails();
  const status = usePopularEventsStore(fedListStatusSelector);
  const ids = useUpperEventIds();

  return (
    <Box testID="popular-events" className="mt-3">
      {status === 'loading' && <PopularEventsListSkeletons />}
      {status === 'ready' && (
        <>
          <PopularEventsTitle />
          {ids.map((id, place) => (
            <PopularEvent key={id} eventId={id} place={place} />
          ))}
        </>
      )}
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
