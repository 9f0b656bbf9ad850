/*
 * Draws one tab's bets as a flat virtual list in which day headings and bets are both plain
 * strings. The store's selector supplies these entries, and each row decides from its string
 * whether to show a heading or a card. The footer reads for itself whether more bets exist and
 * passes the press on to the caller.
 */
import { memo, type ReactElement } from 'react';
import { type RefreshControlProps, Text, View } from 'react-native';
import { DATE_FORMATS, useDateFormats } from '@/app/format';
import { useRazoruzuTranslation } from '@/app/i18n';
import { VirtualList } from '@/kit/lists';
import { Box, Button } from '@/kit/ui';
import { createThemedStyles } from '@/ui/theme';
import { isDateKey, myBetsHasMoreItemsSelector, myBetsIdsByDates } from '../model/selectors';
import { useMyBetsStore, useMyBetsStoreWithEq } from '../model/store';
import type { TabStatus } from '../model/vocabulary';
import { MyBetItem } from './MyBetItem';

interface Props {
  tabStatus: TabStatus;
  onLoadMore: () => void;
  RefreshControl?: ReactElement<RefreshControlProps>;
}

/** The bets by day. It knows only their ids, so a change inside a bet does not render it again. */
export function MyBetItemsList({ tabStatus, onLoadMore, RefreshControl }: Props) {
  // Compared by content, so a rebuilt but equal array causes no render. Each entry is also its
  // row's key, so none may occur twice.
  const entries = useMyBetsStoreWithEq(myBetsIdsByDates(tabStatus));
  return (
    <VirtualList
      data={entries}
      keyExtractor={(entry) => entry}
      renderItem={({ item }) => <MyBetItemWrapper entry={item} />}
      ListFooterComponent={<ListEnd onLoadMore={onLoadMore} />}
      refreshControl={RefreshControl}
      testID={`myBetItemsGroupedByDateList-${tabStatus}`}
    />
  );
}

/**
 * The only prop is a string, which `memo` compares by value: when the entries change, rows that
 * keep theirs are not rendered again.
 */
const MyBetItemWrapper = memo(function MyBetItemWrapper({ entry }: { entry: string }) {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      {isDateKey(entry) ? <DayHeader day={entry} /> : <MyBetItem myBetId={entry} />}
    </View>
  );
});

function DayHeader({ day }: { day: string }) {
  const styles = useStyles();
  const { getFormattedDateWithoutTime } = useDateFormats();
  return (
    <Text role="heading" aria-level={2} style={styles.day} testID="my-bets-coupon-date">
      {getFormattedDateWithoutTime(day, DATE_FORMATS.FORMAT_DAY_MONTH)}
    </Text>
  );
}

/** The room at the end is for the slip's banner, which lies over the screen. */
function ListEnd({ onLoadMore }: Pick<Props, 'onLoadMore'>) {
  const { t } = useRazoruzuTranslation();
  // Subscribed here and not in the list, so a change of this flag renders the footer alone.
  const hasMore = useMyBetsStore(myBetsHasMoreItemsSelector);
  return (
    <Box className="px-2 pb-16">
      {hasMore && (
        <Button
          size="big"
          variant="outlinePrimary"
          className="mt-7.5"
          onPress={() => onLoadMore()}
          testID="loadMoreMyBetsButton"
        >
          {t('sb_myBets:loadMore')}
        </Button>
      )}
    </Box>
  );
}

/**
 * The day's negative margin shortens its row, which draws the first card closer to its heading
 * than the 12 between cards.
 */
const useStyles = createThemedStyles(({ colors, fonts, spacing }) => ({
  row: { paddingTop: 12, paddingHorizontal: spacing.sm },
  day: { ...fonts.titleSmall, color: colors.dark100, marginBottom: -spacing.xs },
}));
