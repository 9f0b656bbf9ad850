import { useAnimatedStyle } from 'react-native-reanimated';
import { useRazoruzuTranslation } from '@/app/i18n';
import { useCloseModal } from '@/kit/modals';
import { AnimatedBox } from '@/kit/motion';
import { Text } from '@/kit/ui';
import { useSignInRegistration } from '@/session';
import { TutorialTypes, useTutorialStore } from '@/tutorials';
import { Button } from '@/ui/button';
import { CHANGES, progressOf } from './timeline';
import type { WelcomeClock } from './useRegistrationSuccessMessageAnim';

const TEXTS = 'vm_common:registrationForm.successMessage.buttonsSection.';

interface ButtonsProps {
  clock: WelcomeClock;
  isPressable: boolean;
  signInData: unknown;
}

/** Both sign the new customer in; they differ in where that leads. */
export function RegistrationSuccessMessageButtons({
  clock,
  isPressable,
  signInData,
}: ButtonsProps) {
  const { t } = useRazoruzuTranslation();
  const close = useCloseModal();
  const signIn = useSignInRegistration(signInData, openOnboarding);
  const style = useAnimatedStyle(() => ({ opacity: progressOf(CHANGES.buttons, clock.get()) }));

  function start(goToDeposit: boolean) {
    close();
    signIn(goToDeposit);
  }

  return (
    <AnimatedBox className="w-full gap-2.5 px-4" style={style}>
      <Button
        size="big"
        title={t(`${TEXTS}depositButton`)}
        isPressable={isPressable}
        onPress={() => start(true)}
        testID="registration-success-message-btn-1"
      />
      <Text className="text-center text-lg leading-5.5 text-white">{t(`${TEXTS}or`)}</Text>
      <Button
        size="big"
        variant="outlineWhite"
        title={t(`${TEXTS}homePageButton`)}
        isPressable={isPressable}
        onPress={() => start(false)}
        testID="registration-success-message-btn-2"
      />
    </AnimatedBox>
  );
}

function openOnboarding() {
  useTutorialStore.getState().setShouldOpen(TutorialTypes.onboarding, true);
}
