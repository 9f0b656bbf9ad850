/*
 * Renders a controlled strip of underlined tabs: the caller holds the active id and changes it
 * when a press reports one. If the id matches none of the tabs, none is marked active.
 */
import { SimpleUnderlinedTabItem, SimpleUnderlinedTabs } from '@/ui/tabs';

interface Props {
  tabs: readonly { id: string; title: string }[];
  activeTabId: string;
  onTabPress: (id: string) => void;
}

export function GroupedMarketsTabsBar({ tabs, activeTabId, onTabPress }: Props) {
  return (
    <SimpleUnderlinedTabs
      role="tablist"
      asFlatList={false}
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      data={tabs}
      keyExtractor={({ id }) => id}
      renderItem={({ item: { id, title } }) => (
        <SimpleUnderlinedTabItem
          title={title}
          isActive={id === activeTabId}
          onPress={() => onTabPress(id)}
        />
      )}
    />
  );
}
