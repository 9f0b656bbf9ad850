/*
 * Draws the top of a live event's screen: a strip with the back button and two modal buttons, and
 * below it the row of cards for the competition. Both modals are opened by press handlers here,
 * and choosing a competition comes back through onEventChange, which swaps the event on the same
 * screen. The strip is separate, so that it can be drawn with nothing but the way back.
 */
import type { ReactNode } from 'react';
import { FEATURES } from '@/app/flags';
import { useRazoruzuTranslation } from '@/app/i18n';
import { CompetitionFlag } from '@/event-items';
import { useModalsStore, useOwnModals } from '@/kit/modals';
import { Box, TouchableView } from '@/kit/ui';
import { FeatureFlagGuard } from '@/ui/feature-guard';
import { ScreenHeader } from '@/ui/header';
import { FavouriteList } from '@/ui/icons';
import type { EventID } from '@/vocabulary';
import {
  FavouriteScores,
  FavouritesListWithoutOdds,
} from '../../favourites/FavouritesListWithoutOdds';
import { CompetitionEvents } from './CompetitionEvents';
import { CompetitionsList } from './CompetitionsList';

/**
 * Used both to open the modal and to find it in the store. The two must stay equal, or the
 * favourites' scores would not be mounted.
 */
const FAVOURITES_MODAL = 'favourites-modal';

const BUTTON = 'size-10 items-center justify-center';

interface StripProps {
  goBack: () => void;
  isModal: boolean;
}

interface Props extends StripProps {
  eventId: EventID;
  sportId: string;
  competitionId: string;
  competitionIcon: string;
  isOutright: boolean;
  /** Shows another event on the same screen. */
  onEventChange: (eventId: EventID) => void;
}

/** The ways to other live events: favourites, the sport's competitions, this competition's cards. */
export function LiveEventHeader(props: Props) {
  // What is left over in strip is goBack and isModal, the only props that the strip needs.
  const { eventId, sportId, competitionId, competitionIcon, isOutright, onEventChange, ...strip } =
    props;
  const { t } = useRazoruzuTranslation();
  const openModal = useOwnModals();
  // True while the modal is in the store, and FavouriteScores is mounted for just as long, here in
  // the header and not within the modal's content.
  const areFavouritesOpen = useModalsStore(({ modals }) =>
    modals.some(({ key }) => key === FAVOURITES_MODAL),
  );

  // The content is created at the press, so the active event in it is the one shown at that
  // moment.
  const openFavourites = () =>
    openModal(FAVOURITES_MODAL, {
      header: t('sb_live:favouritesList'),
      content: <FavouritesListWithoutOdds activeEventId={eventId} />,
      contentClassName: 'p-0',
    });

  const openCompetitions = () =>
    openModal('competitions-modal', {
      header: t('sb_live:competitions'),
      content: (
        <CompetitionsList
          sportId={sportId}
          activeCompetitionId={competitionId}
          onChoose={onEventChange}
        />
      ),
      contentClassName: 'p-0',
    });

  // The key mounts the cards anew for each event, so their remembered ids and scroll position do
  // not pass from one event to the next.
  return (
    <>
      {areFavouritesOpen && <FavouriteScores />}
      <LiveEventStrip {...strip}>
        <Box className="flex-row">
          <FeatureFlagGuard feature={FEATURES.FAVOURITE_LIVE_LIST_ENABLED}>
            <TouchableView
              testID="LiveEventHeaderFavouritesModal"
              aria-label={t('sb_live:favouritesList')}
              className={BUTTON}
              onPress={openFavourites}
            >
              <FavouriteList width={24} height={24} />
            </TouchableView>
          </FeatureFlagGuard>
          <TouchableView
            testID="LiveEventHeaderCompetitionsModal"
            aria-label={t('sb_live:competitions')}
            className={BUTTON}
            onPress={openCompetitions}
          >
            <CompetitionFlag icon={competitionIcon} size={24} />
          </TouchableView>
        </Box>
      </LiveEventStrip>
      <CompetitionEvents
        key={eventId}
        eventId={eventId}
        competitionId={competitionId}
        isOutright={isOutright}
      />
    </>
  );
}

/** The back button, which a screen without its event has too. */
export function LiveEventStrip({
  goBack,
  isModal,
  children,
}: StripProps & { children?: ReactNode }) {
  // Without children the header has just its title and back button.
  const { t } = useRazoruzuTranslation();
  return (
    <ScreenHeader
      withDivider
      title={t('sb_live:live')}
      isModal={isModal}
      onBackPress={goBack}
      backTestID="LiveEventHeaderBackButton"
      component={children}
    />
  );
}
