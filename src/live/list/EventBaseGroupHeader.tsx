/*
 * Draws the header row of a competition group, either with its flag, title and chevron or as a
 * skeleton. Both take the same row style, so the list does not jump when the real header replaces
 * the placeholder. The folded state comes from the caller, and a press only reports back.
 */
import { Text, View } from 'react-native';
import { useRazoruzuTranslation } from '@/app/i18n';
import { CompetitionFlag, rowText } from '@/event-items';
import { HeadingButton } from '@/kit/ui';
import { Chevron } from '@/ui/chevron';
import { SkeletonLoader } from '@/ui/skeleton';
import { createThemedStyles } from '@/ui/theme';

/**
 * Before scaling: the row multiplies it by the theme's box scale, so a scale of 1.5 gives 55.5.
 * Code that reckons with the height of a header must scale it as well.
 */
export const EVENT_GROUP_HEADER_HEIGHT = 37;

interface Props {
  /** A translation key or a finished text. */
  competitionGroupName: string;
  competitionIcon?: string;
  /**
   * Turns the chevron down and tells assistive technology that the group is closed.
   */
  isCollapsed: boolean;
  onPress: () => void;
  titleTestID?: string;
}

/** Names a competition in a list of live cards, and folds its cards away. */
export const EventBaseGroupHeader = { Item: GroupHeader, Skeleton: GroupHeaderSkeleton };

function GroupHeader({
  competitionGroupName,
  competitionIcon,
  isCollapsed,
  onPress,
  titleTestID = 'EventBaseGroupHeader.Text',
}: Props) {
  // Finished texts go through the translation too, which relies on it giving back a text that it
  // has no key for.
  const { t } = useRazoruzuTranslation();
  const styles = useStyles();
  return (
    <HeadingButton
      level={2}
      testID="EventBaseGroupHeader.Press"
      aria-expanded={!isCollapsed}
      onPress={onPress}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <CompetitionFlag testID="favouriteGroupLive" icon={competitionIcon} size={14} />
      <Text numberOfLines={1} testID={titleTestID} style={styles.title}>
        {t(competitionGroupName)}
      </Text>
      <Chevron direction={isCollapsed ? 'down' : 'up'} />
    </HeadingButton>
  );
}

/**
 * The three bars stand for flag, title and chevron.
 */
function GroupHeaderSkeleton() {
  const styles = useStyles();
  return (
    <View testID="EventBaseGroupHeader.Skeleton" style={styles.row}>
      <SkeletonLoader height={14} minWidth={14} />
      <SkeletonLoader height={14} minWidth={140} wrapperStyle={styles.titleSkeleton} />
      <SkeletonLoader height={14} minWidth={23} />
    </View>
  );
}

/**
 * The title takes the free width and pushes the chevron to the edge. Its skeleton has a fixed
 * width instead, so an automatic margin does the pushing.
 */
const useStyles = createThemedStyles((theme) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.spacing.sm,
    height: EVENT_GROUP_HEADER_HEIGHT * theme.boxScale,
    paddingHorizontal: theme.spacing.sm,
    borderBottomWidth: 1,
    borderColor: theme.colors.divider1,
    backgroundColor: theme.colors.dark500,
  },
  pressed: { opacity: 0.8 },
  title: { ...rowText(theme, 'md', '600'), flex: 1 },
  titleSkeleton: { marginRight: 'auto' },
}));
