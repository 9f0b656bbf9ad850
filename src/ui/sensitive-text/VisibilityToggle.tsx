import { useRazoruzuTranslation } from '@/app/i18n';
import { EyeHiddenIcon, EyeVisibleIcon } from '@/ui/icons';
import { IconButton } from '../primitives';

interface VisibilityToggleProps {
  isVisible: boolean;
  onToggle: () => void;
  /** What is hidden, for a screen reader where several things are. A finished text. */
  label?: string;
  testID?: string;
}

/** The eye beside a secret. */
export function VisibilityToggle({ isVisible, onToggle, label, testID }: VisibilityToggleProps) {
  const { t } = useRazoruzuTranslation();
  const action = t(isVisible ? 'sb_base:sensitiveText.hide' : 'sb_base:sensitiveText.show');
  return (
    <IconButton
      icon={isVisible ? EyeVisibleIcon : EyeHiddenIcon}
      aria-label={label ? `${action}: ${label}` : action}
      onPress={onToggle}
      testID={testID}
    />
  );
}
