/*
 * Draws the heading of a sign-in or registration form from translation keys, not ready texts, so
 * callers need no translation of their own. The subtitle is left out when no key is given, and the
 * styles come from the theme.
 */
import { Text, View } from 'react-native';
import { useRazoruzuTranslation } from '@/app/i18n';
import { ScreenTitle } from '@/ui/header';
import { createThemedStyles } from '@/ui/theme';

export function AuthHeader({ titleKey, subtitleKey }: { titleKey: string; subtitleKey?: string }) {
  const { t } = useRazoruzuTranslation();
  const styles = useStyles();
  return (
    <View style={styles.header}>
      <ScreenTitle style={styles.title}>{t(titleKey)}</ScreenTitle>
      {subtitleKey && <Text style={styles.subtitle}>{t(subtitleKey)}</Text>}
    </View>
  );
}

const useStyles = createThemedStyles(({ colors, fonts, spacing }) => ({
  header: { gap: spacing.sm, marginBottom: spacing.sm },
  title: fonts.titleLarge,
  subtitle: { ...fonts.default, color: colors.dark100 },
}));
