import { isValidElement, useEffectEvent, useLayoutEffect, useState } from 'react';
import { useCloseModal, useModalTestId, type ModalBody } from '@/kit/modals';
import { BreakpointsQuery, useResponsiveView } from '@/kit/responsive';
import { Sheet } from '@/kit/sheets';
import { cn } from '@/kit/styles';
import { Box, ModalTouchableProvider, PressShield } from '@/kit/ui';
import { onBackKey } from '@/platform/backKey';
import { Modal } from '../Modal';
import { SetModalTitleContext } from '../ModalTitle';
import type { FrameSettings } from './frameSettings';
import { useSheetPhase } from './useSheetPhase';

interface ModalFrameProps {
  body: ModalBody;
  /** Absent while the body renders no `Modal`. */
  settings: FrameSettings | undefined;
  /** Only the top modal takes touches and the back key. */
  isOnTop: boolean;
  isShown: boolean;
  level: number;
}

/** The sheet of one entry of the stack, with the customer's ways to close it. */
export function ModalFrame({ body, settings = {}, isOnTop, isShown, level }: ModalFrameProps) {
  const { isClosable = true, handlers } = settings;
  const isNarrow = useResponsiveView(BreakpointsQuery.upToMd);
  const isBottomSheet = settings.isBottomSheet ?? isNarrow;
  const backdropTestID = useModalTestId('modal-backdrop-press-area');
  const close = useCloseModal();
  const [title, setTitle] = useState<string>();
  const phase = useSheetPhase(isShown, () => handlers?.current.onBottomSheetModalOpen?.());

  const dismiss = () => (handlers?.current.onClose ?? close)();
  const takeBackKey = useEffectEvent(() => {
    if (!isOnTop) return false;
    const onBack = handlers?.current.onBack;
    if (onBack) onBack();
    else if (isClosable) dismiss();
    return true;
  });
  // The newest listener is asked first. Listening once, and before the content's own effects run,
  // leaves the key to a content that wants it.
  useLayoutEffect(() => onBackKey(() => takeBackKey()), []);

  return (
    <Box
      role="dialog"
      aria-modal={isOnTop}
      aria-label={title}
      isCovered={!isOnTop}
      className={cn('absolute inset-0 overflow-hidden', phase === 'away' && 'web:invisible')}
      style={{ zIndex: level, pointerEvents: isOnTop ? 'auto' : 'none' }}
    >
      <Sheet
        isShown={isShown}
        isDialog={!isBottomSheet}
        height={settings.snapPoint}
        onDismiss={isClosable ? dismiss : undefined}
        className={settings.className}
        backdropTestID={backdropTestID}
      >
        <ModalTouchableProvider isBottomSheet={isBottomSheet}>
          <SetModalTitleContext value={setTitle}>
            {isValidElement(body) ? body : <Modal {...body} />}
          </SetModalTitleContext>
        </ModalTouchableProvider>
      </Sheet>
      {/* Also when the modal above closes: the second half of a double tap on its button must not
          press what lies under it. */}
      <PressShield isShown={isOnTop} />
    </Box>
  );
}
