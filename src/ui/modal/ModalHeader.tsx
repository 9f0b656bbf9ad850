/*
 * Draws the top bar of a modal. A string header becomes the standard bar, with its title, an
 * optional subtitle and the controls whose handlers were given; any other node is only wrapped in
 * the bar's classes. Which handlers arrive is decided in `Modal`, so the bar itself knows nothing
 * of closability.
 */
import type { ComponentType } from 'react';
import { useRazoruzuTranslation } from '@/app/i18n';
import { useModalTestId, type ModalConfig } from '@/kit/modals';
import { BreakpointsQuery, useResponsiveView } from '@/kit/responsive';
import { cn, useCSSVariable } from '@/kit/styles';
import { Box, Text } from '@/kit/ui';
import { ChevronDownIcon, ChevronLeftIcon, CloseIcon, type IconProps } from '@/ui/icons';
import { IconButton } from '@/ui/primitives';
import { ModalTitle } from './ModalTitle';
import { modalVariants } from './modalVariants';

type ModalHeaderProps = Pick<
  ModalConfig,
  'header' | 'subtitle' | 'errorText' | 'icon' | 'isDark' | 'className' | 'onBack' | 'onClose'
>;

/** A control is rendered for each of `onBack` and `onClose` that is given. */
export function ModalHeader(props: ModalHeaderProps) {
  const { header, subtitle, errorText, icon, isDark, className, onBack, onClose } = props;
  const { t } = useRazoruzuTranslation();
  const isNarrow = useResponsiveView(BreakpointsQuery.upToMd);
  const testID = useModalTestId('modal-header');
  const classes = modalVariants({ isDark });

  // An empty string ends here too, and takes the subtitle and both controls with it. A closable
  // modal can then still be left by its backdrop or the back key.
  if (!header) return null;
  // A header of the caller's own gets no controls. `Modal` withholds `onBack` in this case, so
  // that the back key does not run an action the customer cannot see.
  if (typeof header !== 'string') {
    return <Box className={cn(classes.header, 'p-4', className)}>{header}</Box>;
  }

  return (
    <Box
      className={cn(classes.header, 'min-h-14 flex-row items-center gap-2 px-4 py-2', className)}
      testID={testID}
    >
      {onBack && (
        <HeaderButton
          icon={ChevronLeftIcon}
          label={t('sb_base:modal.back')}
          onPress={onBack}
          className="-mr-1 -ml-3"
          testID="modal-header-back-button"
        />
      )}
      {icon}
      <Box className="flex-1 gap-0.5">
        <ModalTitle className={classes.title}>{header}</ModalTitle>
        {subtitle ? (
          <Text className={cn(classes.subtitle, errorText && classes.error)}>
            {errorText || subtitle}
          </Text>
        ) : null}
      </Box>
      {onClose && (
        <HeaderButton
          icon={isNarrow ? ChevronDownIcon : CloseIcon}
          label={t('sb_base:modal.close')}
          onPress={onClose}
          className="-mr-3"
          testID="modal-header-close-button"
        />
      )}
    </Box>
  );
}

interface HeaderButtonProps {
  icon: ComponentType<IconProps>;
  label: string;
  /**
   * Called without the press event, so a handler from `ModalConfig` gets no arguments.
   */
  onPress: () => void;
  className: string;
  testID: string;
}

function HeaderButton({ icon, label, onPress, className, testID }: HeaderButtonProps) {
  // The icon takes its colour as a value and not as a class, so the variable is read here.
  const color = useCSSVariable('--color-foreground');
  const topTestID = useModalTestId(testID);

  return (
    <IconButton
      icon={icon}
      color={color}
      width={16}
      height={16}
      aria-label={label}
      hitSlop={0}
      onPress={() => onPress()}
      className={cn('size-10 items-center justify-center', className)}
      testID={topTestID}
    />
  );
}
