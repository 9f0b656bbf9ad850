/*
 * Opens modals in two ways: a button for each sample that opens it and moves on, and one question
 * whose answer is awaited. The question's buttons hand their answer to `resolveModal`, the promise
 * from `openModalAsync` yields it, and the result is shown as text.
 */
import { useState } from 'react';
import { openModal, openModalAsync, resolveModal, type ModalBody } from '@/kit/modals';
import { Box, Button, Text } from '@/kit/ui';
import { Sample, Section } from '../Section';
import { SAMPLE_MODALS } from './sampleModals';

/**
 * The buttons answer with booleans, which `ask` prints as "false" for "Nie" and "true" for "Tak".
 */
const QUESTION: ModalBody = {
  header: 'Zastąpić kupon?',
  content: 'Na kuponie są już inne zakłady.',
  actionsClassName: 'flex-row gap-2',
  actionButtons: [
    { children: 'Nie', variant: 'outline', onPress: () => resolveModal(false) },
    { children: 'Tak', onPress: () => resolveModal(true) },
  ],
};

export function ModalsSection() {
  const [answer, setAnswer] = useState('not asked');

  // Uses `??` and not `||`, because false is a real answer: only null or undefined, a modal that
  // ended without one, becomes "no answer".
  async function ask() {
    setAnswer(String((await openModalAsync('question', QUESTION)) ?? 'no answer'));
  }

  return (
    <Section title="Modals">
      <Box className="flex-row flex-wrap gap-2">
        {Object.entries(SAMPLE_MODALS).map(([key, body]) => (
          <Button
            key={key}
            variant="outline"
            onPress={() => openModal(key, body)}
            testID={`open-modal-${key}`}
          >
            {key}
          </Button>
        ))}
      </Box>
      <Sample label="A modal that is waited for">
        <Box className="flex-row items-center gap-3">
          <Button variant="outline" onPress={() => void ask()} testID="open-modal-question">
            question
          </Button>
          <Text testID="modal-answer">{answer}</Text>
        </Box>
      </Sample>
    </Section>
  );
}
