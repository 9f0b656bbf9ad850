/*
 * Draws the list page of one category. The three exported screens only fix the category, which
 * then picks the title, the picture and the feed subscription of one shared body. The list itself
 * is not told the category: it shows what the fantasy store holds for the current filters.
 */
import { StackActions, useNavigation } from '@react-navigation/core';
import { useRazoruzuTranslation } from '@/app/i18n';
import { FANTASY_ROUTES } from '@/app/routes';
import { BreakpointsQuery } from '@/kit/breakpoints';
import { useResponsiveView } from '@/kit/responsive';
import { CATEGORIES, type Category } from '../categories';
import { useFantasySubscription } from '../feed/useFantasySubscription';
import { FantasyHeader, FantasyPlainHeader } from '../header/FantasyHeader';
import { FantasyListFilters } from '../header/FantasyListFilters';
import { BesideCategories } from '../landing/FantasyCategories';
import { FantasyList } from './FantasyList';

export const FantasyClassics = () => <FantasyCategoryScreen category="CLASSICS" />;
export const FantasyDerby = () => <FantasyCategoryScreen category="DERBY" />;
export const FantasyPlayers = () => <FantasyCategoryScreen category="PLAYERS" />;

function FantasyCategoryScreen({ category }: { category: Category }) {
  const { t } = useRazoruzuTranslation();
  const navigation = useNavigation();
  const isNarrow = useResponsiveView(BreakpointsQuery.isMobile);
  // `title` is a translation key, so both headers get it through `t`.
  const { title, picture } = CATEGORIES[category];
  // The only place where the category reaches the feed. Without the argument this page would
  // subscribe just as the landing page does.
  useFantasySubscription(category);

  // Not the landing page's link, which would put a second one on top. After a link there is none
  // under the list, and this puts one in its place.
  const showLandingPage = () => navigation.dispatch(StackActions.popTo(FANTASY_ROUTES.FANTASY.id));

  // The filters and the list stand outside the choice of header, so crossing the breakpoint swaps
  // the header alone and keeps them mounted.
  return (
    <BesideCategories current={category}>
      {isNarrow ? (
        <FantasyHeader
          title={t(title)}
          picture={picture}
          hasLeagues
          hasSearch
          onBack={showLandingPage}
        />
      ) : (
        <FantasyPlainHeader title={t(title)} />
      )}
      <FantasyListFilters />
      <FantasyList />
    </BesideCategories>
  );
}
