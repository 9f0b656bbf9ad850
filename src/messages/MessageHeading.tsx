/*
 * Draws the head of a message: the icon and title of its group, the date and the subject. The
 * group is looked up by id in the loaded message types, so the same component serves a card and
 * the full message with nothing but the message's fields.
 */
import { createElement } from 'react';
import { Text, View } from 'react-native';
import { useRazoruzuTranslation } from '@/app/i18n';
import { ownValue } from '@/kit/data';
import { Bell, Global, type IconComponent, Info, Judge, Warning } from '@/ui/icons';
import { createThemedStyles } from '@/ui/theme';
import { useMessagesTypes } from './useMessagesTypes';

/**
 * Keyed by the group's type, not its id. A type that is not listed gets the globe.
 */
const GROUP_ICONS: Record<string, IconComponent> = {
  WARNINGS: Warning,
  INFORMATION: Info,
  REGULATIONS: Judge,
  ANNOUNCEMENTS: Bell,
  REMINDERS: Bell,
};

interface MessageHeadingProps {
  groupId?: number;
  regDate?: string;
  subject?: string;
  /** A card cuts a long subject. */
  isCard?: boolean;
}

/** What a message is about, from whom and when: on its card and above its text. */
export function MessageHeading({ groupId, regDate, subject, isCard }: MessageHeadingProps) {
  // Until the types are there, or if no group has this id, the title is empty and the globe is
  // shown; the date and subject do not wait for them.
  const { t } = useRazoruzuTranslation();
  const { types } = useMessagesTypes();
  const styles = useStyles();
  const group = types.find(({ id }) => id === groupId);
  const icon = ownValue(GROUP_ICONS, group?.type ?? '') ?? Global;

  // The icon is a component chosen while rendering and held in a lower-case variable, which JSX
  // would read as the name of a host element; hence createElement.
  return (
    <>
      <View style={styles.row}>
        <View style={styles.group}>
          {createElement(icon, { width: 24, height: 24 })}
          <Text numberOfLines={1} style={styles.groupName}>
            {group && t(group.title)}
          </Text>
        </View>
        <Text style={styles.date}>{regDate}</Text>
      </View>
      <Text numberOfLines={isCard ? 1 : undefined} style={styles.subject}>
        {subject}
      </Text>
    </>
  );
}

const useStyles = createThemedStyles(({ colors, fonts, spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  group: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: spacing.sm },
  groupName: { ...fonts.bodyMedium, color: colors.dark100, flexShrink: 1 },
  date: { ...fonts.bodySmall, color: colors.dark100 },
  subject: { ...fonts.default },
}));
