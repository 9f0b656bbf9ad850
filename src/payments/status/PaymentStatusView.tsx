import { useRazoruzuTranslation } from '@/app/i18n';
import type { IconComponent } from '@/ui/icons';
import { StatusView } from '@/ui/status';

/** How a payment's state is told. The texts are translation keys. */
export interface StatusLook {
  type: 'success' | 'error' | 'pending';
  customIcon?: IconComponent;
  title: string;
  subtitle: string;
  actionText?: string;
  testID: string;
}

interface Props {
  look: StatusLook;
  /** Where the look's action leads. Without it there is no button. */
  onGoOn?: () => void;
}

export function PaymentStatusView({ look, onGoOn }: Props) {
  const { t } = useRazoruzuTranslation();
  const { title, subtitle, actionText = '', ...picture } = look;
  return (
    <StatusView
      {...picture}
      title={t(title)}
      subtitle={t(subtitle)}
      btnActionText={t(actionText)}
      btnActionClick={onGoOn}
    />
  );
}
