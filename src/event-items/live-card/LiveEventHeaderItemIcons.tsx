/*
 * Writes the top line of the live card, with the star and the badge at the left and the
 * competition at the right end. The path of the competition comes from the row's data store, and
 * the hierarchy hook turns it into the flag's icon and the name.
 */
import { Text, View } from 'react-native';
import { useSportHierarchyDetails } from '@/hierarchy';
import { createThemedStyles } from '@/ui/theme';
import { FavouriteStar } from '../badges/FavouriteStar';
import { LiveEventItemBadge } from '../badges/LiveEventItemBadge';
import { CompetitionFlag } from '../card/pictures';
import { unifiedEventDataCompetitionPathSelector, useEventDataStore } from '../row-data';
import { LINE_HEIGHT, rowText } from '../rowText';

/** The card's first line: star, clock and competition. */
export function LiveEventHeaderItemIcons() {
  const styles = useStyles();
  const path = useEventDataStore(unifiedEventDataCompetitionPathSelector);
  const { icon, name } = useSportHierarchyDetails(path);

  return (
    <View style={styles.line}>
      <FavouriteStar />
      <LiveEventItemBadge />
      <View style={styles.competition}>
        <CompetitionFlag icon={icon} size={10} />
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
      </View>
    </View>
  );
}

/**
 * The competition fills what the star and the badge leave, but no less than 40. Within it the name
 * may shrink, so a long one is cut at the end of its single line.
 */
const useStyles = createThemedStyles((theme) => ({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: LINE_HEIGHT * theme.boxScale,
    // The star takes presses beyond the line, over the names.
    zIndex: 1,
  },
  competition: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 2,
    minWidth: 40,
  },
  name: { ...rowText(theme, 'xs'), flexShrink: 1, color: theme.colors.dark100 },
}));
