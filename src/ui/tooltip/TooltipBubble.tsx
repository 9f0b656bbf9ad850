/*
 * Renders the tooltip's bubble in two passes. The first is laid out at the window's corner with no
 * opacity, because the bubble must exist before its size can be measured. Once `onLayout` has
 * reported that size and the caller has passed the trigger's layout, the position is computed and
 * the bubble is moved there by a transform, with its arrow.
 */
import { useState, type ReactNode } from 'react';
import {
  useWindowDimensions,
  type LayoutRectangle,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { cn } from '@/kit/styles';
import {
  ARROW_SIZE,
  placeBubble,
  VIEWPORT_EDGE_PADDING,
  type ArrowPosition,
  type TooltipPlacement,
} from '@/kit/tooltip';
import { Box, Text } from '@/kit/ui';
import { TooltipArrow } from './TooltipArrow';

export interface TooltipBubbleProps {
  content: ReactNode;
  placement?: TooltipPlacement;
  /** The gap to the trigger, without the arrow. */
  offset?: number;
  /**
   * Without the arrow the bubble also moves closer, since the gap no longer includes ARROW_SIZE.
   */
  showArrow?: boolean;
  arrowPosition?: ArrowPosition;
  arrowOffset?: number;
  arrowColor?: string;
  /**
   * Takes effect once the trigger is measured; until then the width is undefined and the content
   * decides.
   */
  matchTriggerWidth?: boolean;
  tooltipClassName?: string;
  tooltipStyle?: StyleProp<ViewStyle>;
}

/** Rendered invisibly until its own size and the trigger's place are known. */
export function TooltipBubble({
  content,
  placement = 'top',
  offset = 8,
  showArrow = true,
  arrowPosition = 'center',
  arrowOffset = 0,
  arrowColor,
  matchTriggerWidth,
  tooltipClassName,
  tooltipStyle,
  triggerLayout: trigger,
}: TooltipBubbleProps & { triggerLayout: LayoutRectangle | undefined }) {
  const viewport = useWindowDimensions();
  // A transform does not change the layout, so moving the bubble sets off no further measurement.
  const [bubble, setBubble] = useState<LayoutRectangle>();
  const gap = showArrow ? offset + ARROW_SIZE : offset;
  // Stays undefined while either layout is missing, which keeps the bubble invisible and the arrow
  // unrendered.
  const position = trigger && bubble && placeBubble({ placement, trigger, bubble, viewport, gap });

  return (
    <Box
      role="tooltip"
      testID="tooltip-bubble"
      onLayout={(event) => setBubble(event.nativeEvent.layout)}
      className={cn('absolute top-0 left-0 rounded-lg bg-white p-2', tooltipClassName)}
      style={[
        { maxWidth: viewport.width - 2 * VIEWPORT_EDGE_PADDING },
        matchTriggerWidth && { width: trigger?.width },
        // Moved by a transform: `left` would narrow the room in which its text wraps.
        position
          ? { transform: [{ translateX: position.left }, { translateY: position.top }] }
          : { opacity: 0 },
        tooltipStyle,
      ]}
    >
      {typeof content === 'string' ? (
        <Text className="text-md text-black">{content}</Text>
      ) : (
        content
      )}
      {showArrow && position && (
        <TooltipArrow
          placement={placement}
          position={position}
          trigger={trigger}
          arrowPosition={arrowPosition}
          arrowOffset={arrowOffset}
          color={arrowColor}
        />
      )}
    </Box>
  );
}
