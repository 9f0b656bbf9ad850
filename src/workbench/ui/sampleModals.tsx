/*
 * Defines the modals that can be opened by name, each either a plain config or a React element.
 * Elements are used where the content needs behaviour of its own: one opens further modals and a
 * toast from inside, the other switches between two steps with local state. The remaining entries
 * mostly vary one shared config, overriding single options through a spread.
 */
import { useState } from 'react';
import { openModal, type ModalBody, type ModalButton, type ModalConfig } from '@/kit/modals';
import { BottomSheetTextInput } from '@/kit/sheets';
import { showToast } from '@/kit/toasts';
import { Box, Text } from '@/kit/ui';
import { InfoCircle } from '@/ui/icons';
import { Modal } from '@/ui/modal';

const DONE: ModalButton = { children: 'Rozumiem', testID: 'modal-done' };
const PLAIN: ModalConfig = {
  header: 'Podatek od stawki',
  content: 'Od każdej stawki odliczamy 12% podatku. Wygraną liczymy od pozostałej kwoty.',
  actionButtons: [DONE],
};

/**
 * Builds a button whose press should leave its modal open. The handlers here depend on that: one
 * moves to the next step within the same modal, others open something over it.
 */
const stayingButton = (testID: string, children: string, onPress: () => unknown): ModalButton => ({
  testID,
  children,
  onPress,
  variant: 'outline',
  disableClosing: true,
});

/**
 * Numbers start at 1, so rows(3) gives Zakład 1 to Zakład 3. The index is a stable key here
 * because the list is never reordered.
 */
const rows = (count: number) => (
  <Box className="gap-3">
    {Array.from({ length: count }, (_, index) => (
      <Text key={index}>Zakład {index + 1}</Text>
    ))}
  </Box>
);

/**
 * The two elements are created once at load, but their components and hooks run only when
 * rendered. Both functions are declared further down and are available here through hoisting.
 */
export const SAMPLE_MODALS: Record<string, ModalBody> = {
  plain: PLAIN,
  stacked: <StackedModal />,
  steps: <StepsModal />,
  long: { header: 'Kombinacje', subtitle: '40 zakładów', content: rows(40), actionButtons: [DONE] },
  'full-height': { header: 'Kupon', snapPoint: '100%', content: rows(3), actionButtons: [DONE] },
  'not-closable': { ...PLAIN, isClosable: false, isDark: true },
  dialog: { ...PLAIN, isBottomSheet: false },
  states: {
    header: 'Potwierdź wcześniejszą wypłatę zakładu wielokrotnego',
    icon: <InfoCircle width={20} height={20} color="white" />,
    subtitle: 'Kupon 1234',
    errorText: 'Wartość wypłaty uległa zmianie',
    actionButtons: [
      {
        children: 'Wypłać',
        variant: 'success',
        // Returns a promise that resolves after 1500 ms, so the press has a pending phase.
        onPress: () => new Promise((resolve) => setTimeout(resolve, 1500)),
      },
      { children: 'Wczytywanie', loading: true },
      { children: 'Niedostępne', variant: 'outline', disabled: true },
    ],
  },
};

/**
 * The first two buttons open the same PLAIN content and differ only in displayOnTop, which allows
 * a direct comparison of covering this modal and stacking above it.
 */
function StackedModal() {
  return (
    <Modal
      header="Stawka"
      content={
        <BottomSheetTextInput
          aria-label="Stawka"
          className="h-12 rounded-sm border border-border px-3 font-sans text-xl text-foreground"
          testID="modal-input"
        />
      }
      actionButtons={[
        stayingButton('modal-cover', 'Zakryj innym oknem', () => openModal('plain', PLAIN)),
        stayingButton('modal-on-top', 'Otwórz okno nad tym', () =>
          openModal('plain', { ...PLAIN, displayOnTop: true }),
        ),
        stayingButton('modal-toast', 'Pokaż powiadomienie', () => showToast.success('Zapisano')),
      ]}
    />
  );
}

function StepsModal() {
  const [isSecond, setIsSecond] = useState(false);

  // Both steps return a Modal at the same position, so React would keep one instance and its
  // internal state. The key makes it mount a new one when the step changes, in either direction.
  if (isSecond) {
    return (
      <Modal key="second" header="Krok 2" content={rows(8)} onBack={() => setIsSecond(false)} />
    );
  }
  const next = stayingButton('modal-next', 'Dalej', () => setIsSecond(true));
  return <Modal header="Krok 1" content={rows(1)} actionButtons={[next]} />;
}
