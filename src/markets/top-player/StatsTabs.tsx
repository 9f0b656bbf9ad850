import { StyleSheet } from 'react-native';
import { useRazoruzuTranslation } from '@/app/i18n';
import { SimpleUnderlinedTabItem, SimpleUnderlinedTabs } from '@/ui/tabs';
import type { StatsTabId } from './offer/playerOffer';
import { TopPlayerBackground } from './TopPlayerBackground';

interface Props {
  tabIds: readonly StatsTabId[];
  activeTabId?: StatsTabId | null;
  onTabPress: (tabId: StatsTabId) => void;
}

export function StatsTabs({ tabIds, activeTabId, onTabPress }: Props) {
  const { t } = useRazoruzuTranslation();
  if (tabIds.length === 0) return null;

  return (
    <TopPlayerBackground name="tabs" className="border-b border-border">
      <SimpleUnderlinedTabs
        asFlatList={false}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.strip}
        data={tabIds}
        keyExtractor={(tabId) => tabId}
        renderItem={({ item: tabId }) => (
          <SimpleUnderlinedTabItem
            testID={`top-player-tab-${tabId}`}
            title={t(`sb_sports:advancedPlayer.topPlayer.statsTab.${tabId}`)}
            isActive={tabId === activeTabId}
            onPress={() => onTabPress(tabId)}
          />
        )}
      />
    </TopPlayerBackground>
  );
}

const styles = StyleSheet.create({ strip: { paddingHorizontal: 12 } });
