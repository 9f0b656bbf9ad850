/*
 * Draws a thin bar that fills up as the steps go by and glides to each new width. The step gives a
 * percentage, an effect hands it to a shared value as a timed animation, and the animated style
 * reads that value.
 */
import { useEffect } from 'react';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useRazoruzuTranslation } from '@/app/i18n';
import { registrationTestProps } from '@/app/testIds';
import { AnimatedBox } from '@/kit/motion';
import { Box } from '@/kit/ui';
import { useRegistrationSteps } from '../wizard/RegistrationStepsProvider';

const MOVE_MS = 300;
/** In per cent. Even the first step shows that there is a way to go. */
const SHORTEST = 1;

export function RegistrationStepsProgress() {
  const { t } = useRazoruzuTranslation();
  const { stepNumber, stepsCounter } = useRegistrationSteps();
  // With a counter of 4, step 0 gives 1, step 2 gives 1 + 99 * 2 / 4 = 50.5, and step 4 the full
  // 100.
  const percent = SHORTEST + ((100 - SHORTEST) * stepNumber) / stepsCounter;
  // Starts at the current width, so the bar does not move when it first appears.
  const width = useSharedValue(percent);

  useEffect(() => {
    width.set(withTiming(percent, { duration: MOVE_MS }));
  }, [percent, width]);

  const filled = useAnimatedStyle(() => ({ width: `${width.get()}%` }));

  return (
    <Box
      role="progressbar"
      aria-label={t('vm_core:core.navigation.registration')}
      aria-valuemin={0}
      aria-valuemax={stepsCounter}
      aria-valuenow={stepNumber}
      className="h-1 bg-muted"
      testID={registrationTestProps.progress}
    >
      <AnimatedBox className="h-1 bg-primary" style={filled} />
    </Box>
  );
}
