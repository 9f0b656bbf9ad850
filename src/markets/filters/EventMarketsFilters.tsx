/*
 * Renders the bar that narrows an event's markets, either as badge tabs or as a search box.
 * Opening the search remembers the active tab and moves to the one with all markets; closing it
 * goes back and clears the text. The text reaches the lists through the shared search store, while
 * the open search and a note of the typed text are kept by the kick-off hooks. Losing the focus
 * ends the search as well.
 */
import { useState } from 'react';
import { FEATURES, isFeatureActiveSelector, useFeaturesStore } from '@/app/flags';
import { type Language, useLanguage, useRazoruzuTranslation } from '@/app/i18n';
import { useFocusEffect } from '@/kit/focus';
import { Box } from '@/kit/ui';
import type { MarketFilterTab } from '@/offer/configuration';
import { Boosted, Search } from '@/ui/icons';
import { SearchInput } from '@/ui/input';
import { IconButton } from '@/ui/primitives';
import { type BadgeTabRecord, BadgeTabs } from '@/ui/tabs';
import { useKickOffNote, useStateOverKickOff } from '../list/kickOffMemory';
import { useIsBetBuilder } from '../selections/MarketOddsButton';
import { ALL_MARKETS_TAB } from './filterTabs';
import { useSearchMarketsStore } from './searchStore';
import type { useFilterTabs } from './useFilterTabs';

const SEARCH_PAUSE_MS = 100;

/**
 * Taken once from the store, so the component does not subscribe to the text and is not rendered
 * again by each search. As module constants they need no place in an effect's dependencies.
 */
const { setSearchText, clearSearchText } = useSearchMarketsStore.getState();

/**
 * Its presence means that the box is open. `isTyping` is handed to `autoFocus`, so a box that
 * mounts again takes the focus only if it had it before.
 */
interface Search {
  /**
   * The tab to return to when the box is closed.
   */
  tabIdBefore: string;
  /** The box has the focus. */
  isTyping: boolean;
}

/** The bar above the markets: the filter tabs, or the search box in their place. */
export function EventMarketsFilters(props: ReturnType<typeof useFilterTabs>) {
  const { tabs, activeTab, chooseTab } = props;
  const { t } = useRazoruzuTranslation();
  const language = useLanguage();
  const isBetBuilder = useIsBetBuilder();
  const canSearch = useFeaturesStore(isFeatureActiveSelector(FEATURES.MARKETS_SEARCH_ENABLED));
  const [search, setSearch] = useStateOverKickOff<Search | undefined>('search', undefined);
  const [textAtKickOff, noteText] = useKickOffNote<string>('text');
  // `useState` takes the note only at the mount. Later notes, written on every change of the text,
  // therefore do not alter the box's initial query.
  const [firstText, setFirstText] = useState(textAtKickOff);

  // A text left behind would narrow the lists of other screens, which have no box to show it.
  useFocusEffect(
    () => () => {
      // This is the cleanup; gaining the focus does nothing. The tab is not touched here, only in
      // `closeSearch`.
      setSearch(undefined);
      clearSearchText();
    },
    [setSearch],
  );

  // `activeTab.id` is read before `chooseTab` changes it: a search opened from a tab with the id
  // 'goals' stores 'goals' and then shows all markets. Both the first text and the note are
  // emptied, so that a box opened by a press starts blank and not with a text from before.
  function openSearch() {
    setSearch({ tabIdBefore: activeTab.id, isTyping: true });
    setFirstText('');
    noteText('');
    chooseTab(ALL_MARKETS_TAB.id);
  }

  function closeSearch() {
    // Without an open search there is no earlier tab to go back to.
    if (search) chooseTab(search.tabIdBefore);
    setSearch(undefined);
    clearSearchText();
  }

  return (
    <Box className="my-1.5 h-[43px] flex-row items-center gap-2 px-2">
      {search ? (
        <SearchInput
          testID="search-bar"
          autoFocus={search.isTyping}
          initialSearchQuery={firstText}
          onChangeText={noteText}
          onTouch={(isTyping) => setSearch((open) => open && { ...open, isTyping })}
          showClearButton
          debounceDelay={SEARCH_PAUSE_MS}
          placeholder={t(
            isBetBuilder ? 'sb_sports:searchBetBuilderMarket' : 'sb_sports:searchMarket',
          )}
          onSearch={setSearchText}
          onClear={clearSearchText}
          onClose={closeSearch}
        />
      ) : (
        <>
          {canSearch && (
            <IconButton
              testID="search-markets-thumbnail"
              aria-label={t('sb_sports:searchMarket')}
              icon={<Search width={24} height={24} />}
              hitSlop={2}
              className="h-9 w-10 items-center justify-center rounded-sm bg-base-600"
              onPress={openSearch}
            />
          )}
          <BadgeTabs
            scrollEnabled
            size="xl"
            variant="filled"
            tabs={tabs.map((tab) => badgeOf(tab, language, t('sb_base:all')))}
            activeTabId={activeTab.id}
            onChange={chooseTab}
            wrapperStyle={{ flex: 1 }}
          />
        </>
      )}
    </Box>
  );
}

/**
 * A name 'Top' gets the boosted icon and the test id 'top'; 'First Half' gets no icon and
 * 'first-half'. Both follow from `name`, not from the localized title, so they stay the same in
 * every language, except for the tab of all markets, whose name is itself a translation.
 */
function badgeOf(tab: MarketFilterTab, language: Language, allTitle: string): BadgeTabRecord {
  // Compared by identity, so `tabs` must hold the `ALL_MARKETS_TAB` object itself and not a copy.
  const name = tab === ALL_MARKETS_TAB ? allTitle : tab.name;
  return {
    id: tab.id,
    title: tab.localizations?.[language] || name,
    testID: name.toLowerCase().replace(/\s/g, '-'),
    beforeAddon: name.toUpperCase() === 'TOP' ? renderBoosted : undefined,
  };
}

/**
 * An inactive tab passes no colour on, which leaves the choice to the icon.
 */
const renderBoosted = (color: string, isActive: boolean) => (
  <Boosted width={14} height={14} color={isActive ? color : undefined} />
);
