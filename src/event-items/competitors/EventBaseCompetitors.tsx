import { Text, View } from 'react-native';
import { useRazoruzuTranslation } from '@/app/i18n';
import { type Competitor, COMPETITOR_HOME_AWAY } from '@/vocabulary';
import { useNameStyles } from './useNameStyles';

/**
 * More red cards would push the name out of its line, and a wrong count from the feed would stall
 * the page.
 */
const MAX_CARDS_SHOWN = 5;

interface Props {
  competitors: readonly Competitor[];
  homeRedCardsCount?: number;
  awayRedCardsCount?: number;
  isPopular?: boolean;
  testIDFactory?: (competitor: Competitor, index: number) => string;
}

/** One line for each competitor. A long name is cut; its red cards never are. */
export function EventBaseCompetitors({
  competitors,
  homeRedCardsCount = 0,
  awayRedCardsCount = 0,
  isPopular,
  testIDFactory,
}: Props) {
  const styles = useNameStyles();

  return (
    <View style={styles.names}>
      {competitors.map((competitor, index) => {
        const isHome = competitor.homeAway === COMPETITOR_HOME_AWAY.HOME;
        const redCardsCount = isHome ? homeRedCardsCount : awayRedCardsCount;
        return (
          <View key={index} style={styles.line}>
            <Text
              numberOfLines={1}
              testID={testIDFactory?.(competitor, index)}
              style={isPopular ? styles.popularName : styles.name}
            >
              {competitor.name}
            </Text>
            {redCardsCount > 0 && <RedCards count={redCardsCount} />}
          </View>
        );
      })}
    </View>
  );
}

function RedCards({ count }: { count: number }) {
  const { t } = useRazoruzuTranslation();
  const styles = useNameStyles();
  return (
    <View
      // Android would take it apart, and its name would be lost.
      collapsable={false}
      role="img"
      aria-label={t('sb_sports:redCards', { count })}
      style={styles.redCards}
    >
      {Array.from({ length: Math.min(count, MAX_CARDS_SHOWN) }, (_, index) => (
        <View key={index} testID="red-card" style={styles.redCard} />
      ))}
    </View>
  );
}
