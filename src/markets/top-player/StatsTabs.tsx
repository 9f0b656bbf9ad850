/*
 * Turns tab ids into a strip of card tabs over a stretched picture, and reports a press by its id.
 * It keeps no state: the caller owns the active tab.
 */
import { StyleSheet } from 'react-native';
import { useRazoruzuTranslation } from '@/app/i18n';
import { CardTabs } from '../group/CardTabs';
import type { StatsTabId } from './offer/playerOffer';
import { TopPlayerBackground } from './TopPlayerBackground';

interface Props {
  tabIds: readonly StatsTabId[];
  /**
   * May be missing: the tooltip modal passes undefined when no tab matches its market type.
   */
  activeTabId?: StatsTabId | null;
  onTabPress: (tabId: StatsTabId) => void;
}

export function StatsTabs({ tabIds, activeTabId, onTabPress }: Props) {
  const { t } = useRazoruzuTranslation();
  // Leaves out the picture and the border too, not just the tabs.
  if (tabIds.length === 0) return null;

  return (
    <TopPlayerBackground name="tabs" className="border-b border-border">
      <CardTabs
        tabs={tabIds.map((id) => ({
          id,
          title: t(`sb_sports:advancedPlayer.topPlayer.statsTab.${id}`),
          testID: `top-player-tab-${id}`,
        }))}
        activeTabId={activeTabId}
        onTabPress={onTabPress}
        contentContainerStyle={styles.strip}
      />
    </TopPlayerBackground>
  );
}

const styles = StyleSheet.create({ strip: { paddingHorizontal: 12 } });
