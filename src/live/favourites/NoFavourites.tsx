/*
 * Tells the user that there are no favourites yet, with one look for the places that show it.
 */
import { useRazoruzuTranslation } from '@/app/i18n';
import { FavouritesEmpty } from '@/ui/icons';
import { NoResultsView } from '@/ui/status';

/**
 * The test id is left to the caller, since the view stands in several places; without a size the
 * icon gets no width from here.
 */
export function NoFavourites({ testID, iconSize }: { testID: string; iconSize?: number }) {
  const { t } = useRazoruzuTranslation();
  return (
    <NoResultsView
      testID={testID}
      icon={<FavouritesEmpty width={iconSize} />}
      title={t('sb_live:noFavouriteTitle')}
      description={t('sb_live:noFavouriteDescription')}
      containerStyle={{ paddingHorizontal: 16, paddingVertical: 24 }}
      titleStyle={{ marginTop: 16 }}
    />
  );
}
