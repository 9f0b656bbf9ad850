/*
 * Draws the eye button of a password field; the state lives in the parent, which flips it in
 * `onToggle`.
 */
import { StyleSheet } from 'react-native';
import { useRazoruzuTranslation } from '@/app/i18n';
import { TouchableView } from '@/kit/ui';
import { EyeClose, EyeOpen } from '@/ui/icons';
import { useTheme } from '@/ui/theme';

type Props = { isPasswordVisible: boolean; onToggle: () => void };

export function PasswordVisibilityToggle({ isPasswordVisible, onToggle }: Props) {
  const { t } = useRazoruzuTranslation();
  const { theme } = useTheme();
  // The icon shows the present state, while the label names what a press will do: an open eye goes
  // with "hide".
  const Eye = isPasswordVisible ? EyeOpen : EyeClose;

  return (
    <TouchableView
      role="button"
      aria-label={t(isPasswordVisible ? 'vm_core:form.hidePassword' : 'vm_core:form.showPassword')}
      onPress={onToggle}
      style={styles.button}
      testID="password-visibility-toggle"
    >
      <Eye width={24} height={24} color={theme.colors.gray1} />
    </TouchableView>
  );
}

/**
 * Padding of 10 around the 24 icon makes a press area of 44 each way.
 */
const styles = StyleSheet.create({ button: { padding: 10 } });
