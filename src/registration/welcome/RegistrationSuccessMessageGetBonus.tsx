import { useAnimatedStyle } from 'react-native-reanimated';
import { useRazoruzuTranslation } from '@/app/i18n';
import { AnimatedBox } from '@/kit/motion';
import { Text } from '@/kit/ui';
import { CHANGES, progressOf } from './timeline';
import type { WelcomeClock } from './useRegistrationSuccessMessageAnim';

const TEXTS = 'vm_common:registrationForm.successMessage.getBonusText.';

export function RegistrationSuccessMessageGetBonus({ clock }: { clock: WelcomeClock }) {
  const { t } = useRazoruzuTranslation();
  const style = useAnimatedStyle(() => {
    const shown = progressOf(CHANGES.bonus, clock.get());
    return { opacity: shown, transform: [{ translateX: 150 * (1 - shown) }] };
  });
  return (
    <AnimatedBox className="w-[213px]" style={style}>
      <Text className="text-center text-6xl leading-10 font-semibold text-white">
        {`${t(`${TEXTS}get`)} `}
        <Text className="text-6xl leading-10 font-semibold text-primary">
          {t(`${TEXTS}bonusType`)}
        </Text>
      </Text>
    </AnimatedBox>
  );
}
