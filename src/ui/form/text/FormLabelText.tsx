import { Text } from 'react-native';
import { useRazoruzuTranslation } from '@/app/i18n';
import { createThemedStyles } from '@/ui/theme';

export function FormLabelText({ label }: { label?: string }) {
  const { t } = useRazoruzuTranslation();
  const styles = useStyles();
  return label ? <Text style={styles.label}>{t(label)}</Text> : null;
}

const useStyles = createThemedStyles((theme) => ({
  label: { ...theme.fonts.bodyMedium, fontWeight: '500', color: theme.colors.gray1 },
}));
