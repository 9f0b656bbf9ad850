/*
 * Shows the film of one step with buttons to skip, go back, pause and go on. The parent owns the
 * step number; this component remembers just which address was stopped. The address is chosen by
 * the width of the window, and commands reach the film through a ref to its web view.
 */
import { useRef, useState } from 'react';
import { useRazoruzuTranslation } from '@/app/i18n';
import { tutorialTestProps } from '@/app/testIds';
import { BreakpointsQuery, useResponsiveView } from '@/kit/responsive';
import { cn } from '@/kit/styles';
import { Box, Text, TouchableView } from '@/kit/ui';
import { Button } from '@/ui/button';
import { Chevron } from '@/ui/chevron';
import { Play, Stop } from '@/ui/icons';
import { IconButton } from '@/ui/primitives';
import type { WebViewHandle } from '@/ui/web-view';
import type { TutorialStep } from '../schemas';
import { playScript, StepVideo } from './StepVideo';

interface TutorialStepperProps {
  /**
   * Undefined when the number has no step behind it; then there is no address and no film.
   */
  step: TutorialStep | undefined;
  number: number;
  /**
   * Gets the wanted index, which may be one past the last step; TutorialModal turns that into the
   * last page.
   */
  onGoTo: (number: number) => void;
  onSkip: () => void;
}

/** A short video for each step, over the controls. */
export function TutorialStepper({ step, number, onGoTo, onSkip }: TutorialStepperProps) {
  const { t } = useRazoruzuTranslation();
  // Null while no film is mounted, so calls through it are optional.
  const video = useRef<WebViewHandle>(null);
  const url = useVideoAddress(step);
  // A new video plays by itself, whatever the last one did.
  const [pausedUrl, setPausedUrl] = useState<string>();
  // Worked out by comparison, so moving on needs no reset: after film A is stopped, pausedUrl is
  // A, and a step with film B counts as playing at once.
  const isPlaying = pausedUrl !== url;

  // Sends the command to the page and records the new state together. The page does not report
  // play or pause, so the icon relies on this record and on onEnd.
  function setPlaying(shouldPlay: boolean) {
    video.current?.run(playScript(shouldPlay));
    setPausedUrl(shouldPlay ? undefined : url);
  }

  // The address is the key of StepVideo, so a different one mounts a fresh page with its own
  // listeners. That also happens when the window crosses a breakpoint and the step has another
  // film for the new width: it then starts from the beginning.
  return (
    <Box className="w-full max-w-[1060px] flex-1 self-center bg-muted">
      <Box className="flex-1">
        {!!url && <StepVideo key={url} onEnd={() => setPausedUrl(url)} ref={video} url={url} />}
      </Box>
      <Box className="flex-row items-center justify-between px-4 py-3">
        <Button
          onPress={onSkip}
          size="small"
          testID={tutorialTestProps.skip}
          title={t('vm_common:tutorial.skip')}
          variant="text"
        />
        <Box className="flex-row items-center gap-6">
          <StepButton direction="back" disabled={number === 0} onPress={() => onGoTo(number - 1)} />
          <IconButton
            aria-label={t(isPlaying ? 'vm_common:tutorial.pause' : 'vm_common:tutorial.play')}
            height={18}
            icon={isPlaying ? Stop : Play}
            onPress={() => setPlaying(!isPlaying)}
            testID="tutorial-play"
          />
          <StepButton direction="next" onPress={() => onGoTo(number + 1)} />
        </Box>
      </Box>
    </Box>
  );
}

/** None for a window that the step has no video for: the others would be too small or too heavy. */
function useVideoAddress(step: TutorialStep | undefined): string {
  // Both widths are asked before the first return, since hooks have to run in the same order at
  // each render.
  const isNarrow = useResponsiveView(BreakpointsQuery.upToSm);
  const isMiddling = useResponsiveView(BreakpointsQuery.upToLg);
  // The narrow case is tested first and wins if both queries match.
  if (isNarrow) return step?.low ?? '';
  // A null address and a missing step both end as an empty string, which the caller takes as no
  // film.
  return (isMiddling ? step?.medium : step?.high) ?? '';
}

interface StepButtonProps {
  direction: 'back' | 'next';
  disabled?: boolean;
  onPress: () => void;
}

function StepButton({ direction, disabled = false, onPress }: StepButtonProps) {
  const { t } = useRazoruzuTranslation();
  // Built once and placed on the outer side of the word: before "back", after "next".
  const chevron = <Chevron direction={direction === 'back' ? 'left' : 'right'} size={12} />;
  return (
    <TouchableView
      aria-disabled={disabled}
      className={cn('min-h-11 flex-row items-center gap-2', disabled && 'opacity-40')}
      disabled={disabled}
      onPress={onPress}
      role="button"
      testID={`tutorial-${direction}`}
    >
      {direction === 'back' && chevron}
      <Text className="text-lg">{t(`vm_common:tutorial.${direction}`)}</Text>
      {direction === 'next' && chevron}
    </TouchableView>
  );
}
