import { useRazoruzuTranslation } from '@/app/i18n';
import { loginTestProps } from '@/app/testIds';
import { Button } from '@/ui/button';

interface AuthSubmitProps {
  titleKey: string;
  isPending: boolean;
  onPress: () => void;
}

/** Never disabled: a press on an invalid form is what shows the customer their mistakes. */
export function AuthSubmit({ titleKey, isPending, onPress }: AuthSubmitProps) {
  const { t } = useRazoruzuTranslation();
  return (
    <Button
      size="big"
      title={t(titleKey)}
      loading={isPending}
      onPress={onPress}
      testID={loginTestProps.submitButton}
    />
  );
}
