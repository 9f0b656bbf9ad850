import { interpolate, useAnimatedStyle } from 'react-native-reanimated';
import { useRazoruzuTranslation } from '@/app/i18n';
import { AnimatedBox } from '@/kit/motion';
import { Box, Text } from '@/kit/ui';
import { CHANGES, progressOf, wordAt } from './timeline';
import type { WelcomeClock } from './useRegistrationSuccessMessageAnim';

const TEXTS = 'vm_common:registrationForm.successMessage.reel.';
const WORDS = ['deposit', 'bet', 'win', 'collect'];
const WORD_HEIGHT = 26;
const STEP = 39;

/** What can be done now: four words pass by, the current one large, its neighbours faint. */
export function RegistrationSuccessMessageReel({ clock }: { clock: WelcomeClock }) {
  const { t } = useRazoruzuTranslation();
  const fade = useAnimatedStyle(() => ({
    opacity: progressOf(CHANGES.reel, clock.get()) - progressOf(CHANGES.reelGone, clock.get()),
  }));
  const slide = useAnimatedStyle(() => ({
    transform: [{ translateY: -STEP * wordAt(clock.get()) }],
  }));

  return (
    <AnimatedBox
      className="absolute inset-0 flex-row items-center justify-center gap-[11px]"
      style={fade}
    >
      <Text className="text-xl leading-6 text-white">{t(`${TEXTS}staticText`)}</Text>
      <Box style={{ width: 138, height: WORD_HEIGHT }}>
        <AnimatedBox style={[{ gap: STEP - WORD_HEIGHT }, slide]}>
          {WORDS.map((word, place) => (
            <Word key={word} text={t(`${TEXTS}dynamicTexts.${word}`)} place={place} clock={clock} />
          ))}
        </AnimatedBox>
      </Box>
    </AnimatedBox>
  );
}

function Word({ text, place, clock }: { text: string; place: number; clock: WelcomeClock }) {
  const style = useAnimatedStyle(() => {
    const distance = Math.abs(wordAt(clock.get()) - place);
    return {
      opacity: interpolate(distance, [0, 1, 2], [1, 0.7, 0], 'clamp'),
      transform: [{ scale: interpolate(distance, [0, 1], [1, 0.75], 'clamp') }],
    };
  });
  return (
    // One height at every text size, or the words would not stop where the reel does.
    <AnimatedBox
      className="justify-center"
      style={[{ height: WORD_HEIGHT, transformOrigin: 'left' }, style]}
    >
      <Text className="text-4xl leading-6.5 font-semibold text-primary">{text}</Text>
    </AnimatedBox>
  );
}
