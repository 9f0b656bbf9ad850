/*
 * Shows the app update over the whole screen, with one view for each step that useUpdate reports:
 * the question, the progress or the failure. Leaving calls closeLaunchScreen, which sets isClosed
 * in the launch store, and the layer then goes because chooseLaunchView answers 'nothing'. Whether
 * the update is required comes from the version store, and it decides about the "later" button and
 * the back key.
 */
import type { ReactNode } from 'react';
import { useRazoruzuTranslation } from '@/app/i18n';
import { Box, PressShield, Text } from '@/kit/ui';
import { useKeepAwake } from '@/platform/keepAwake';
import { Button } from '@/ui/button';
import { Logo } from '../../Logo';
import { LaunchScreenWrapper } from '../LaunchScreenWrapper';
import { closeLaunchScreen } from '../launchState';
import { useMobileVersion } from '../mobileVersion';
import { LaunchScreenUpdateChangelog } from './LaunchScreenUpdateChangelog';
import { ProgressBar } from './ProgressBar';
import { useUpdate } from './useUpdate';

export function LaunchScreenUpdate() {
  const { t } = useRazoruzuTranslation();
  // The same onUpdate starts the first download and the try after a failure.
  const { update, onUpdate } = useUpdate();
  const isRequired = useMobileVersion((version) => version.isUpdateRequired);
  // With an optional update the back key leaves from the question or the failure, but does nothing
  // during a download. With a required one it does nothing at any step.
  const canLeave = !isRequired && update.step !== 'downloading';

  // One wrapper for all steps: a new one would fade in, and let the app show through.
  return (
    <LaunchScreenWrapper
      animated
      label={t('sb_mobileUpdate:title')}
      onBack={canLeave ? closeLaunchScreen : undefined}
      className="bg-background"
      testID="update"
    >
      {update.step === 'asking' && (
        <Notice
          title={t('sb_mobileUpdate:title')}
          subtitle={t(
            isRequired ? 'sb_mobileUpdate:subtitleRequired' : 'sb_mobileUpdate:subtitleOptional',
          )}
        >
          <Box className="items-center">
            <Logo width={326} height={86} />
          </Box>
          <LaunchScreenUpdateButtons
            isRequired={isRequired}
            updateNow={t('sb_mobileUpdate:buttonNow')}
            onUpdateNow={onUpdate}
          />
        </Notice>
      )}
      {update.step === 'failed' && (
        <Notice
          title={t('sb_mobileUpdate:somethingWentWrong')}
          subtitle={t('sb_mobileUpdate:pleaseTryAgain')}
        >
          <LaunchScreenUpdateButtons
            isRequired={isRequired}
            updateNow={t('sb_mobileUpdate:tryAgain')}
            onUpdateNow={onUpdate}
          />
        </Notice>
      )}
      {(update.step === 'downloading' || update.step === 'handed-over') && (
        <LaunchScreenUpdateProgress
          progress={update.step === 'downloading' ? update.progress : null}
        />
      )}
    </LaunchScreenWrapper>
  );
}

/**
 * Shared by the question and the failure. The children are laid out in the same column as the
 * heading, spread over the height, so the logo of the question comes between the texts and the
 * buttons.
 */
function Notice(props: { title: string; subtitle: string; children: ReactNode }) {
  return (
    <Box className="flex-1 justify-between px-4 pt-20 pb-6">
      <Box className="gap-3">
        <Text role="heading" className="text-center text-4xl leading-8 font-semibold">
          {props.title}
        </Text>
        <Text className="text-center text-xl leading-6 text-muted-foreground">
          {props.subtitle}
        </Text>
      </Box>
      {props.children}
      {/* The splash opens on the app, which the customer may be about to press. */}
      <PressShield />
    </Box>
  );
}

/**
 * For a required update the second button is left out, not disabled, so "now" or "try again" is
 * the only choice offered.
 */
function LaunchScreenUpdateButtons(props: {
  isRequired: boolean;
  updateNow: string;
  onUpdateNow: () => void;
}) {
  const { isRequired, updateNow, onUpdateNow } = props;
  const { t } = useRazoruzuTranslation();

  return (
    <Box className="gap-3">
      <Button size="big" title={updateNow} onPress={onUpdateNow} testID="updateNow" />
      {!isRequired && (
        <Button
          size="big"
          variant="outlineWhite"
          title={t('sb_mobileUpdate:buttonLater')}
          onPress={closeLaunchScreen}
          testID="updateLater"
        />
      )}
    </Box>
  );
}

/** Without a `progress` the package is with the installer. */
function LaunchScreenUpdateProgress({ progress }: { progress: number | null }) {
  // The check below is against null and not for a falsy value, because 0 is a download that has
  // just begun and must show the bar, not the button.
  const { t } = useRazoruzuTranslation();
  return (
    <Box className="flex-1 gap-8 bg-base-500 pt-12 pb-6">
      <Box className="items-center">
        <Logo width={154} height={48} />
      </Box>
      <LaunchScreenUpdateChangelog />
      <Box className="h-12 justify-center px-4">
        {progress === null ? (
          <Button
            size="big"
            title={t('sb_mobileUpdate:goToKelvaro')}
            onPress={closeLaunchScreen}
            testID="proceedToKelvaro"
          />
        ) : (
          <DownloadProgress progress={progress} />
        )}
      </Box>
    </Box>
  );
}

/**
 * A component of its own because a hook cannot be called conditionally: this way useKeepAwake runs
 * only while a download is on screen, and not during the question or after the package was handed
 * over.
 */
function DownloadProgress({ progress }: { progress: number }) {
  const { t } = useRazoruzuTranslation();
  useKeepAwake();
  return <ProgressBar progress={progress} label={t('sb_mobileUpdate:downloading')} />;
}
