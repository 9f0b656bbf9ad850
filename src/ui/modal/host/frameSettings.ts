import {
  createContext,
  use,
  useLayoutEffect,
  type Dispatch,
  type RefObject,
  type SetStateAction,
} from 'react';
import { useLatest } from '@/kit/hooks';
import { ModalEntryContext, type ModalConfig } from '@/kit/modals';

type FrameLook = Pick<
  ModalConfig,
  'className' | 'displayOnTop' | 'isBottomSheet' | 'isClosable' | 'snapPoint'
>;
type FrameHandlers = Pick<ModalConfig, 'onBack' | 'onClose' | 'onBottomSheetModalOpen'>;

export interface FrameSettings extends FrameLook {
  /** Behind a reference, so that new handlers do not render the host again. */
  handlers?: RefObject<FrameHandlers>;
}

export type SettingsByEntry = Record<number, FrameSettings | undefined>;

export const SetFrameSettingsContext = createContext<
  Dispatch<SetStateAction<SettingsByEntry>> | undefined
>(undefined);

/**
 * The sheet belongs to the stack's entry, while its `Modal` lies anywhere inside and may be
 * exchanged for another. Through this hook the `Modal` that is mounted gives the sheet its
 * settings.
 */
export function useFrameSettings(look: FrameLook, latestHandlers: FrameHandlers): void {
  const { className, displayOnTop, isBottomSheet, isClosable, snapPoint } = look;
  const entryId = use(ModalEntryContext)?.id;
  const setSettings = use(SetFrameSettingsContext);
  const handlers = useLatest(latestHandlers);

  useLayoutEffect(() => {
    if (entryId === undefined || !setSettings) return undefined;
    const own = { className, displayOnTop, isBottomSheet, isClosable, snapPoint, handlers };
    setSettings((all) => ({ ...all, [entryId]: own }));
    return () => setSettings(({ [entryId]: _own, ...others }) => others);
  }, [
    entryId,
    setSettings,
    handlers,
    className,
    displayOnTop,
    isBottomSheet,
    isClosable,
    snapPoint,
  ]);
}
