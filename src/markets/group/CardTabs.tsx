import type { StyleProp, ViewStyle } from 'react-native';
import { SimpleUnderlinedTabItem, SimpleUnderlinedTabs } from '@/ui/tabs';

interface Props<Id> {
  tabs: readonly { id: Id; title: string; testID?: string }[];
  activeTabId?: Id | null;
  onTabPress: (id: Id) => void;
  contentContainerStyle?: StyleProp<ViewStyle>;
}

/** The strip of tabs in a grouped market, in the top-player block and in their modals. */
export function CardTabs<Id extends string>(props: Props<Id>) {
  const { tabs, activeTabId, onTabPress, contentContainerStyle } = props;
  return (
    <SimpleUnderlinedTabs
      asFlatList={false}
      showsHorizontalScrollIndicator={false}
      // A tab takes the first tap also while the search's keyboard is up.
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={contentContainerStyle}
      data={tabs}
      keyExtractor={({ id }) => id}
      renderItem={({ item: { id, title, testID } }) => (
        <SimpleUnderlinedTabItem
          testID={testID}
          title={title}
          isActive={id === activeTabId}
          onPress={() => onTabPress(id)}
        />
      )}
    />
  );
}
