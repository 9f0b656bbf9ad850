/*
 * Draws a line of text with a link to the satisfaction survey and, if closable, a cross that hides
 * it. Whether it shows depends on three stores: the session, the feature flags and the survey
 * progress. Both presses change that progress, so a closable banner goes away through its own
 * subscription and needs no local state.
 */
import { isSignedInSelector, useAuthStore } from '@/app/auth';
import { useFeaturesStore } from '@/app/flags';
import { useRazoruzuTranslation } from '@/app/i18n';
import { cn } from '@/kit/styles';
import { Box, Text } from '@/kit/ui';
import { Close } from '@/ui/icons';
import { IconButton, Pressable } from '@/ui/primitives';
import { isSurveyOnSelector, openSurvey } from './openSurvey';
import { surveySelector, useSurveyStore } from './store';
import { SURVEYS } from './surveys';

interface SurveyCSATButtonProps {
  /** A standing banner stays after the survey has been opened, and cannot be closed. */
  isClosable?: boolean;
  className?: string;
}

/** "What do you think of the app?": the way to the satisfaction survey. */
export function SurveyCSATButton({ isClosable = true, className }: SurveyCSATButtonProps) {
  const { t } = useRazoruzuTranslation();
  const isSignedIn = useAuthStore(isSignedInSelector);
  // This is also false when the survey is switched on but its page has no address, so the link
  // does not lead to an empty page.
  const isOn = useFeaturesStore(isSurveyOnSelector(SURVEYS.CSAT));
  const { isDone, isHidden } = useSurveyStore(surveySelector(SURVEYS.CSAT));
  // For a closable banner either mark is enough: with `isDone` false and `isHidden` true it is
  // gone. A standing one ignores both marks and depends on the session and the flags alone.
  if (!isSignedIn || !isOn || (isClosable && (isDone || isHidden))) return null;

  return (
    <Box
      className={cn('min-h-6 flex-row items-center justify-between gap-4', className)}
      testID="survey-csat"
    >
      <Box className="shrink flex-row items-center gap-1">
        {isClosable && (
          <IconButton
            aria-label={t('vm_common:surveys.csat.banner.close')}
            className="size-4 items-center justify-center"
            height={10}
            icon={Close}
            onPress={() => useSurveyStore.getState().hide(SURVEYS.CSAT)}
            width={10}
          />
        )}
        <Text className="shrink text-md">{t('vm_common:surveys.csat.banner.text')}</Text>
      </Box>
      <Pressable
        className="min-h-6 justify-center"
        hitSlop={12}
        onPress={() => openSurvey(SURVEYS.CSAT)}
        role="button"
      >
        <Text className="text-md font-medium text-primary underline">
          {t('vm_common:surveys.csat.banner.button')}
        </Text>
      </Pressable>
    </Box>
  );
}
