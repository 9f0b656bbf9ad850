/*
 * Lists the choices of a select, with a search line above them if asked for. The typed text is
 * kept here, and a delayed copy of it picks the entries to show, so the search line follows each
 * key while the list waits. The chosen row reports through `onChange` and closes the modal by
 * itself.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { useRazoruzuTranslation } from '@/app/i18n';
import { useDebounce } from '@/kit/hooks';
import { List } from '@/kit/lists';
import { isWebApp } from '@/kit/runMode';
import { createThemedStyles, useTheme } from '@/ui/theme';
import { FormSelectFilter } from './FormSelectFilter';
import { FORM_SELECT_ITEM_HEIGHT, FormSelectItem } from './FormSelectItem';
import { findSelectItems, type SelectItems } from './selectItems';

export type FormSelectListProps = {
  items: SelectItems;
  value?: string;
  onChange: (value: string) => void;
  searchable?: boolean;
  /** A translation key, like `emptyListText`. */
  searchText?: string;
  emptyListText?: string;
};

const SEARCH_DELAY_MS = 300;

export function FormSelectList(props: FormSelectListProps) {
  const { items, value, onChange, searchable, searchText, emptyListText } = props;
  const styles = useStyles();
  // Must equal the height that `FormSelectItem` gives itself: at a scale of 1.5 both come to 72.
  const rowHeight = FORM_SELECT_ITEM_HEIGHT * useTheme().theme.boxScale;
  const [typed, setTyped] = useState('');
  // Only this delayed copy reaches the filter, so the entries are not narrowed anew for every key
  // of a quickly typed word.
  const query = useDebounce(typed, SEARCH_DELAY_MS);

  // `getItemLayout` spares the list from measuring rows: at scale 1, row 10 starts at 480. This
  // holds only while all rows are equally high with nothing between them, so a gap or separator
  // would have to be counted in `offset`.
  return (
    <View style={styles.column}>
      {searchable && <FormSelectFilter onChange={setTyped} searchText={searchText} value={typed} />}
      <View role="radiogroup" style={styles.rows}>
        <List
          asBottomSheet
          asFlatList={searchable}
          data={findSelectItems(items, query)}
          getItemLayout={(_items, index) => ({
            length: rowHeight,
            offset: rowHeight * index,
            index,
          })}
          keyExtractor={(item) => item.value}
          ListEmptyComponent={<FormSelectEmpty emptyListText={emptyListText} />}
          renderItem={({ item }) => (
            <FormSelectItem {...item} isActive={item.value === value} onChange={onChange} />
          )}
        />
      </View>
    </View>
  );
}

/**
 * Appears both when there are no items and when a search finds none; without `emptyListText` it is
 * blank.
 */
function FormSelectEmpty({ emptyListText }: { emptyListText?: string }) {
  const { t } = useRazoruzuTranslation();
  const styles = useStyles();
  return <Text style={styles.empty}>{emptyListText && t(emptyListText)}</Text>;
}

/**
 * Growing and shrinking let the rows fill the room that the search line leaves; in the web app
 * they also stop at 500.
 */
const useStyles = createThemedStyles((theme) => ({
  column: { flexGrow: 1, flexShrink: 1, gap: theme.spacing.sm },
  rows: { flexGrow: 1, flexShrink: 1, maxHeight: isWebApp ? 500 : undefined },
  empty: { ...theme.fonts.bodyMedium, padding: theme.spacing.md, textAlign: 'center' },
}));
