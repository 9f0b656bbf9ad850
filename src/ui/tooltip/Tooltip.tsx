import { useEffect, useRef, useState, type ReactElement } from 'react';
import { Modal, Pressable, StyleSheet, type LayoutRectangle, type View } from 'react-native';
import { useRazoruzuTranslation } from '@/app/i18n';
import { cn } from '@/kit/styles';
import { useTooltipToggle, type TooltipToggleOptions } from '@/kit/tooltip';
import { Box, getHitSlop, TouchableView } from '@/kit/ui';
import { TooltipBubble, type TooltipBubbleProps } from './TooltipBubble';

/** A trigger is often no more than a small icon. */
const TRIGGER_HIT_SLOP = getHitSlop({ width: 16, height: 16 });

interface TooltipProps extends TooltipToggleOptions, TooltipBubbleProps {
  trigger: ReactElement;
  /** The trigger's name, where it shows no text. */
  accessibilityLabel?: string;
  className?: string;
  testID?: string;
}

/** A bubble that a press on the trigger opens, and any press closes. */
export function Tooltip(props: TooltipProps) {
  const { trigger, disabled, onOpenChange, accessibilityLabel, className, testID, ...bubble } =
    props;
  const { t } = useRazoruzuTranslation();
  const { isOpen, handleToggle, handleClose } = useTooltipToggle({ disabled, onOpenChange });
  const triggerBox = useRef<View>(null);
  const [triggerLayout, setTriggerLayout] = useState<LayoutRectangle>();

  // Measured at each opening: no event says that scrolling has moved the trigger.
  useEffect(() => {
    if (!isOpen) return;
    triggerBox.current?.measureInWindow((x, y, width, height) =>
      setTriggerLayout({ x, y, width, height }),
    );
  }, [isOpen]);

  return (
    <Box ref={triggerBox} collapsable={false} className={cn('relative', className)}>
      <TouchableView
        accessibilityLabel={accessibilityLabel}
        aria-expanded={isOpen}
        hitSlop={TRIGGER_HIT_SLOP}
        disabled={disabled}
        onPress={handleToggle}
        testID={testID}
      >
        {trigger}
      </TouchableView>
      <Modal
        transparent
        statusBarTranslucent
        navigationBarTranslucent
        animationType="fade"
        visible={isOpen}
        onRequestClose={handleClose}
      >
        <TooltipBubble {...bubble} triggerLayout={triggerLayout} />
        <Pressable
          role="button"
          aria-label={t('sb_base:tooltip.close')}
          onPress={handleClose}
          style={StyleSheet.absoluteFill}
          testID="tooltip-close-area"
        />
      </Modal>
    </Box>
  );
}
