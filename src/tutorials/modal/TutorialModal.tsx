/*
 * Leads the customer through one tutorial in a full-height modal. The place held in state decides
 * which of three views is shown, and the views move it by callbacks. Completion goes to the
 * tutorial store, which also drops the request to open.
 */
import { useState } from 'react';
import { useRazoruzuTranslation } from '@/app/i18n';
import { useCloseModal } from '@/kit/modals';
import { Modal } from '@/ui/modal';
import type { TutorialType } from '../schemas';
import { useTutorialStore } from '../store';
import { useTutorial } from '../useTutorials';
import { FirstPage, LastPage } from './TutorialPages';
import { TutorialStepper } from './TutorialStepper';

/**
 * A step is an index into the sorted steps, counted from 0.
 */
type Place = 'first-page' | 'last-page' | { step: number };

/** A page of words, the steps, and a page whose button ends the tutorial: there is no other way out. */
export function TutorialModal({ type }: { type: TutorialType }) {
  const { t } = useRazoruzuTranslation();
  // The fields are absent while there is no such tutorial, hence the empty list.
  const { firstPage, lastPage, steps = [] } = useTutorial({ type });
  const close = useCloseModal();
  const [place, setPlace] = useState<Place>('first-page');

  // Going past the end leads to the last page: with 3 steps, goTo(2) shows the third and goTo(3)
  // the last page.
  const goTo = (step: number) => setPlace(step < steps.length ? { step } : 'last-page');

  function complete() {
    // This clears shouldOpen as well as setting done, so closing the modal leaves no request
    // behind.
    useTutorialStore.getState().setCompletedTutorial(type, true);
    close();
  }

  const content =
    place === 'first-page' ? (
      <FirstPage
        onSkip={() => setPlace('last-page')}
        onStart={() => setPlace({ step: 0 })}
        page={firstPage}
      />
    ) : place === 'last-page' ? (
      <LastPage onEnd={complete} page={lastPage} type={type} />
    ) : (
      <TutorialStepper
        number={place.step}
        onGoTo={goTo}
        onSkip={() => setPlace('last-page')}
        step={steps[place.step]}
      />
    );

  return (
    <Modal
      content={content}
      contentClassName="p-0"
      contentScrollEnabled={false}
      isClosable={false}
      // The pages have titles of their own.
      label={typeof place === 'object' ? t(`vm_common:tutorials.names.${type}`) : undefined}
      snapPoint="100%"
    />
  );
}
