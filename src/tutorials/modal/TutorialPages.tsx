/*
 * Draws the opening and closing pages of a tutorial. Both put their own buttons into one shared
 * panel, which lays out the picture, title and description. The pages keep no state: a press goes
 * straight to the callback from TutorialModal.
 */
import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { useRazoruzuTranslation } from '@/app/i18n';
import { tutorialTestProps } from '@/app/testIds';
import { KEYBOARD_SCROLLABLE } from '@/kit/lists';
import { Box, Text } from '@/kit/ui';
import { Button } from '@/ui/button';
import { Image } from '@/ui/images';
import { ModalTitle } from '@/ui/modal';
import type { TutorialPage, TutorialType } from '../schemas';

interface FirstPageProps {
  /**
   * Undefined when the tutorial's content is absent; the buttons are shown even then.
   */
  page: TutorialPage | undefined;
  onStart: () => void;
  /**
   * Leads to the last page in TutorialModal, not out of the tutorial.
   */
  onSkip: () => void;
}

export function FirstPage({ page, onStart, onSkip }: FirstPageProps) {
  const { t } = useRazoruzuTranslation();
  return (
    <PagePanel page={page}>
      <Button
        onPress={onStart}
        size="big"
        testID={tutorialTestProps.start}
        title={t('vm_common:tutorial.open')}
      />
      <Button
        onPress={onSkip}
        size="big"
        testID={tutorialTestProps.another}
        title={t('vm_common:tutorial.another')}
        variant="outlineWhite"
      />
    </PagePanel>
  );
}

interface LastPageProps {
  page: TutorialPage | undefined;
  /**
   * Picks the wording of the button, not the content of the page.
   */
  type: TutorialType;
  onEnd: () => void;
}

export function LastPage({ page, type, onEnd }: LastPageProps) {
  const { t } = useRazoruzuTranslation();
  // The button's key is built from the type, so the scan in texts.test.ts cannot notice a missing
  // text for a new type.
  return (
    <PagePanel page={page}>
      <Button
        onPress={onEnd}
        size="big"
        testID={tutorialTestProps.end}
        title={t(`vm_common:tutorial.lastPage.${type}`)}
      />
    </PagePanel>
  );
}

/**
 * Takes the buttons as children and draws them whether or not there is a page, because the modal
 * cannot be closed in another way.
 */
function PagePanel({ page, children }: { page: TutorialPage | undefined; children: ReactNode }) {
  // The modal has its own scrolling turned off, so long pages scroll here. Growing content with
  // centred children keeps a short page in the middle.
  return (
    <ScrollView
      {...KEYBOARD_SCROLLABLE}
      className="flex-1 bg-base-500"
      contentContainerClassName="grow justify-center gap-10 px-8 py-6"
    >
      {!!page?.attachmentSrc && (
        <Image className="h-[91px] w-full" resizeMode="contain" src={page.attachmentSrc} />
      )}
      <Box className="gap-3">
        {!!page && (
          <ModalTitle className="text-center text-2xl font-semibold text-primary italic">
            {page.title}
          </ModalTitle>
        )}
        <Text className="text-center leading-5 text-card-foreground">{page?.description}</Text>
      </Box>
      <Box className="gap-4">{children}</Box>
    </ScrollView>
  );
}
