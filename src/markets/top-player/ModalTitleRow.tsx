/*
 * Draws a modal's title beside a button that closes the modal. The close function and the button's
 * test id come from the hooks of the modal kit, so the row belongs inside an open modal. The title
 * takes the free width and is cut to one line, which leaves the button its place.
 */
import { useRazoruzuTranslation } from '@/app/i18n';
import { useCloseModal, useModalTestId } from '@/kit/modals';
import { BreakpointsQuery, useResponsiveView } from '@/kit/responsive';
import { Box } from '@/kit/ui';
import { Chevron } from '@/ui/chevron';
import { CloseIcon } from '@/ui/icons';
import { ModalTitle } from '@/ui/modal';
import { IconButton } from '@/ui/primitives';

/** The title and the close button of the block's modals, whose headers are their own. */
export function ModalTitleRow({ title }: { title: string }) {
  const { t } = useRazoruzuTranslation();
  const close = useCloseModal();
  const testID = useModalTestId('modal-header-close-button');
  // Changes just the icon: a down chevron up to the small breakpoint, a cross above it. The label
  // and the action stay the same.
  const isNarrow = useResponsiveView(BreakpointsQuery.upToSm);

  return (
    <Box className="flex-row items-center gap-2.5 px-3 pt-[11px] pb-3">
      <ModalTitle numberOfLines={1} className="flex-1 text-xl leading-6 font-semibold">
        {title}
      </ModalTitle>
      <IconButton
        testID={testID}
        aria-label={t('sb_base:modal.close')}
        icon={isNarrow ? <Chevron direction="down" /> : <CloseIcon width={16} height={16} />}
        hitSlop={6}
        className="size-8 items-center justify-center"
        onPress={close}
      />
    </Box>
  );
}
