import type { ComponentType, ReactElement } from 'react';
import type { ViewProps } from 'react-native';
import type { KitButtonProps, PressEvent } from '@/kit/ui';

export interface ModalButton extends Omit<KitButtonProps, 'onPress'> {
  /** When it returns a promise, the modal closes after its success and stays after a failure. */
  onPress?: (event: PressEvent, close: () => void) => unknown;
  disableClosing?: boolean;
}

/** The properties of `Modal`. On the stack it is a snapshot: what changes needs an element. */
export interface ModalConfig {
  /** A title, or an element in place of the whole header with its controls. */
  header?: string | ReactElement | null;
  /** Names a modal that shows no title to a screen reader. */
  label?: string;
  subtitle?: string;
  /** Stands in place of the subtitle. */
  errorText?: string;
  icon?: ReactElement;
  content?: string | ReactElement;
  actionButtons?: ModalButton[] | ReactElement | ComponentType;
  /** False switches off the close control, the swipe, the backdrop and the back key. */
  isClosable?: boolean;
  /** The modal underneath stays visible behind the backdrop. */
  displayOnTop?: boolean;
  isDark?: boolean;
  /** A fixed height, such as "100%". Without it the sheet is as high as its content. */
  snapPoint?: `${number}%` | number;
  /** Without it the window decides: a sheet on narrow ones, a dialog on wide ones. */
  isBottomSheet?: boolean;
  /** False when the content scrolls by itself. */
  contentScrollEnabled?: boolean;
  /**
   * The customer wants to close the modal. It does not close by itself: the listener has to do
   * that.
   */
  onClose?: () => void;
  onBack?: () => void;
  /** False hides the back control although `onBack` is given. */
  isBackButton?: boolean;
  /** For a question without a close control: the back key says no. */
  onBackKey?: () => void;
  onBottomSheetModalOpen?: () => void;
  className?: string;
  headerClassName?: string;
  contentClassName?: string;
  actionsClassName?: string;
  /** For the box around the actions. */
  actionsProps?: ViewProps;
  testID?: string;
}

export type ModalBody = ReactElement | ModalConfig;

export interface ModalEntry {
  /** Stays while the modal is on the stack, so that its content keeps its state. */
  id: number;
  /** New with every body, so that a late close cannot hit the body that came after. */
  opening: number;
  key: string;
  body: ModalBody;
  /** Present while somebody waits for this modal's answer. */
  settle?: (answer: unknown) => void;
}
