import { Text } from 'react-native';
import { useRazoruzuTranslation } from '@/app/i18n';
import { createThemedStyles } from '@/ui/theme';

/** Hidden from a screen reader, which finds it as the field's name. */
export function FormLabelText({ label }: { label?: string }) {
  const { t } = useRazoruzuTranslation();
  const styles = useStyles();
  if (!label) return null;
  return (
    <Text aria-hidden style={styles.label}>
      {t(label)}
    </Text>
  );
}

const useStyles = createThemedStyles((theme) => ({
  label: { ...theme.fonts.bodyMedium, fontWeight: '500', color: theme.colors.gray1 },
}));
