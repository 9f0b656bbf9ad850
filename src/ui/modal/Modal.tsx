import { useCloseModal, type ModalConfig } from '@/kit/modals';
import { cn } from '@/kit/styles';
import { Box, PressShield } from '@/kit/ui';
import { useFrameSettings } from './host/frameSettings';
import { ModalActions } from './ModalActions';
import { ModalContent } from './ModalContent';
import { ModalHeader } from './ModalHeader';
import { UnseenModalTitle } from './ModalTitle';
import { modalVariants } from './modalVariants';

/** Header, content and actions of a modal. Put it, or its properties, on the stack. */
export function Modal(props: ModalConfig) {
  const { header, isClosable = true, isDark, isBackButton = true, actionButtons } = props;
  const close = useCloseModal();
  const onClose = props.onClose ?? close;
  const title = typeof header === 'string' && header !== '' ? header : undefined;
  // Only the standard header has a back control, and the back key does what the control does.
  const onBack = title && isBackButton ? props.onBack : undefined;

  useFrameSettings(
    {
      isClosable,
      className: cn(modalVariants({ isDark }).surface, props.className),
      displayOnTop: props.displayOnTop,
      isBottomSheet: props.isBottomSheet,
      snapPoint: props.snapPoint,
    },
    {
      onClose,
      onBack: onBack ?? props.onBackKey,
      onBottomSheetModalOpen: props.onBottomSheetModalOpen,
    },
  );

  return (
    <Box className="shrink grow" testID={props.testID}>
      {!header && props.label ? <UnseenModalTitle title={props.label} /> : null}
      <ModalHeader
        header={header}
        subtitle={props.subtitle}
        errorText={props.errorText}
        icon={props.icon}
        isDark={isDark}
        className={props.headerClassName}
        onBack={onBack}
        onClose={isClosable ? onClose : undefined}
      />
      <ModalContent
        content={props.content}
        scrollEnabled={props.contentScrollEnabled ?? true}
        className={props.contentClassName}
      />
      {actionButtons && (
        <ModalActions
          {...props.actionsProps}
          actions={actionButtons}
          className={props.actionsClassName}
        />
      )}
      {/* The next step of a form can have its button where the one just pressed stood: the second
          half of a double tap must not press it. */}
      <PressShield />
    </Box>
  );
}
