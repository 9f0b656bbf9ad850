import { useAnimatedStyle } from 'react-native-reanimated';
import { useRazoruzuTranslation } from '@/app/i18n';
import { AnimatedBox } from '@/kit/motion';
import { Box, Text } from '@/kit/ui';
import { VectorLogo } from '@/ui/icons';
import { RegistrationSuccessMessageButtons } from './RegistrationSuccessMessageButtons';
import { RegistrationSuccessMessageGetBonus } from './RegistrationSuccessMessageGetBonus';
import { RegistrationSuccessMessageReel } from './RegistrationSuccessMessageReel';
import { RegistrationSuccessMessageScenery } from './RegistrationSuccessMessageScenery';
import { CHANGES, progressOf } from './timeline';
import {
  useRegistrationSuccessMessageAnim,
  type WelcomeClock,
} from './useRegistrationSuccessMessageAnim';

interface RegistrationSuccessMessageProps {
  name: string;
  /** The answer of the registration, which signs the customer in. */
  signInData: unknown;
}

export function RegistrationSuccessMessage({ name, signInData }: RegistrationSuccessMessageProps) {
  const { clock, phase } = useRegistrationSuccessMessageAnim();
  return (
    <Box className="grow overflow-hidden" testID="registration-success-message">
      <RegistrationSuccessMessageScenery clock={clock} isPlaying={phase !== 'greeting'} />
      <Box className="grow items-center justify-evenly gap-4 pt-[30px] pb-4">
        <Box className="gap-7">
          <RegistrationSuccessMessageLogo clock={clock} />
          <RegistrationSuccessMessageHelloText clock={clock} name={name} />
        </Box>
        <Box className="h-[150px] w-[300px] items-center justify-center overflow-hidden">
          <RegistrationSuccessMessageReel clock={clock} />
          <RegistrationSuccessMessageGetBonus clock={clock} />
        </Box>
        <RegistrationSuccessMessageButtons
          clock={clock}
          isPressable={phase === 'choice'}
          signInData={signInData}
        />
      </Box>
    </Box>
  );
}

function RegistrationSuccessMessageLogo({ clock }: { clock: WelcomeClock }) {
  const style = useAnimatedStyle(() => {
    const shown = progressOf(CHANGES.logo, clock.get());
    return { opacity: shown, transform: [{ translateY: 50 * (shown - 1) }] };
  });
  return (
    <AnimatedBox className="items-center" style={style} testID="registration-success-message-logo">
      <VectorLogo width={172} height={45} />
    </AnimatedBox>
  );
}

function RegistrationSuccessMessageHelloText({
  clock,
  name,
}: {
  clock: WelcomeClock;
  name: string;
}) {
  const { t } = useRazoruzuTranslation();
  const style = useAnimatedStyle(() => ({ opacity: progressOf(CHANGES.hello, clock.get()) }));
  return (
    <AnimatedBox className="items-center px-4" style={style}>
      <Text className="text-6xl leading-10 font-semibold text-white">
        {t('vm_common:registrationForm.successMessage.hello')}
      </Text>
      <Text
        className="text-center text-6xl leading-10 font-semibold text-primary"
        testID="registration-success-message-hellotext-user"
      >
        {`${name}!`}
      </Text>
    </AnimatedBox>
  );
}
