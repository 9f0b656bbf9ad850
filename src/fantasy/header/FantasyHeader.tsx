/*
 * Gives the fantasy screens their headers: one with a back button, picture and optional league and
 * search controls, and a plain one with title and league chip. Whether the search field is open is
 * local state, while the league and the search text live in the store that filters the list.
 * Closing the field therefore leaves its text in force.
 */
import { useState } from 'react';
import { useRazoruzuTranslation } from '@/app/i18n';
import { fantasyTestProps } from '@/app/testIds';
import { useFocusEffect } from '@/kit/focus';
import { cn } from '@/kit/styles';
import { Box, TouchableView } from '@/kit/ui';
import { ScreenHeader, ScreenTitle } from '@/ui/header';
import { Search } from '@/ui/icons';
import { Colors } from '@/ui/theme';
import { fantasyIsSearchTextSelector, fantasySearchTextSelector } from '../feed/selectors';
import { useFantasyStore } from '../feed/store';
import { ImageGradient } from '../pictures';
import { FantasyCompetitionDropdown } from './FantasyCompetitionDropdown';
import { FantasySearch } from './FantasySearch';

interface Props {
  title: string;
  /** The address of the category's picture. */
  picture?: string;
  /**
   * Either control is left out unless its flag is set.
   */
  hasLeagues?: boolean;
  hasSearch?: boolean;
  onBack: () => void;
}

export function FantasyHeader({ title, picture, hasLeagues, hasSearch, onBack }: Props) {
  const [isSearchOpen, setSearchOpen] = useState(false);

  // The filters may have been cleared while the screen was covered.
  useFocusEffect(() => {
    // Read once on focus and not subscribed to, so that emptying the field while typing does not
    // close it. A field with text left in the store stays as it was.
    if (!fantasyIsSearchTextSelector(useFantasyStore.getState())) setSearchOpen(false);
  }, []);

  function goBack() {
    // The league is cleared before onBack runs, and only on this way out. Time filter and search
    // text are not touched here.
    useFantasyStore.getState().setSelectedCompetitionId(null);
    onBack();
  }

  return (
    <>
      <ScreenHeader
        testID={fantasyTestProps.fantasyWrapperWithBackground}
        title={title}
        onBackPress={goBack}
        component={
          <>
            {picture ? <ImageGradient src={picture} /> : null}
            <Box className="h-12 flex-row items-center gap-2">
              {hasLeagues && <FantasyCompetitionDropdown />}
              {hasSearch && (
                <SearchToggle isOpen={isSearchOpen} onPress={() => setSearchOpen(!isSearchOpen)} />
              )}
            </Box>
          </>
        }
      />
      {isSearchOpen && (
        <Box className="h-12 justify-end px-2">
          <FantasySearch autoFocus />
        </Box>
      )}
    </>
  );
}

/** A list's header in a wide window. */
export function FantasyPlainHeader({ title }: { title: string }) {
  // The league chip stands here without a condition, unlike in the header above, and there is no
  // search toggle: in a wide window the search field stands over the category tiles.
  return (
    <Box
      testID={fantasyTestProps.fantasyWrapperWithoutBackground}
      className="mx-2 mt-2 h-8 flex-row items-center justify-between"
    >
      <ScreenTitle className="text-2xl font-semibold">{title}</ScreenTitle>
      <FantasyCompetitionDropdown />
    </Box>
  );
}

/** A search that is closed still filters the list: a mark and the button's name say so. */
function SearchToggle({ isOpen, onPress }: { isOpen: boolean; onPress: () => void }) {
  const { t } = useRazoruzuTranslation();
  // An empty string when nothing is searched, which filter(Boolean) drops from the label. With a
  // label of "Search" and the text "ajax" the button is called "Search: ajax", otherwise just
  // "Search".
  const searchText = useFantasyStore(fantasySearchTextSelector);
  return (
    <TouchableView
      testID="fantasy-search-toggle"
      aria-label={[t('sb_sports:search'), searchText].filter(Boolean).join(': ')}
      aria-expanded={isOpen}
      hitSlop={4}
      onPress={onPress}
      className={cn(
        'size-8 items-center justify-center rounded-md border',
        isOpen || searchText ? 'border-primary bg-base-400' : 'border-border bg-base-600/70',
      )}
    >
      <Search width={16} height={16} color={Colors.white} />
    </TouchableView>
  );
}
