import type { LayoutRectangle } from 'react-native';

/** How far the arrow stands out of the bubble. It is twice as wide. */
export const ARROW_SIZE = 6;
export const VIEWPORT_EDGE_PADDING = 8;

export type TooltipPlacement = 'top' | 'bottom' | 'left' | 'right';
export type ArrowPosition = 'start' | 'center' | 'end';

interface Size {
  width: number;
  height: number;
}

export interface Position {
  left: number;
  top: number;
}

interface BubbleOptions {
  placement: TooltipPlacement;
  trigger: LayoutRectangle;
  bubble: Size;
  viewport: Size;
  gap: number;
}

/** The bubble's corner in the window. It is pushed back inside, never moved to another side. */
export function placeBubble({
  placement,
  trigger,
  bubble,
  viewport,
  gap,
}: BubbleOptions): Position {
  const centredLeft = trigger.x + (trigger.width - bubble.width) / 2;
  const centredTop = trigger.y + (trigger.height - bubble.height) / 2;
  const { left, top } = {
    top: { left: centredLeft, top: trigger.y - bubble.height - gap },
    bottom: { left: centredLeft, top: trigger.y + trigger.height + gap },
    left: { left: trigger.x - bubble.width - gap, top: centredTop },
    right: { left: trigger.x + trigger.width + gap, top: centredTop },
  }[placement];

  return {
    left: pushInside(left, bubble.width, viewport.width),
    top: pushInside(top, bubble.height, viewport.height),
  };
}

export interface ArrowOptions {
  placement: TooltipPlacement;
  trigger: LayoutRectangle;
  /** The bubble's. */
  position: Position;
  arrowPosition: ArrowPosition;
  arrowOffset: number;
}

const ARROW_EDGES = { top: 'bottom', bottom: 'top', left: 'right', right: 'left' } as const;

/** The arrow's place inside the bubble. In the centre it points at the trigger, wherever that is. */
export function placeArrow(options: ArrowOptions) {
  const { placement, trigger, position, arrowPosition, arrowOffset } = options;
  const { along, start, length } =
    placement === 'top' || placement === 'bottom'
      ? { along: 'left', start: trigger.x - position.left, length: trigger.width }
      : { along: 'top', start: trigger.y - position.top, length: trigger.height };
  const distance = {
    start: arrowOffset,
    center: start + length / 2 - ARROW_SIZE + arrowOffset,
    end: length - 2 * ARROW_SIZE - arrowOffset,
  }[arrowPosition];

  return { [ARROW_EDGES[placement]]: -ARROW_SIZE, [along]: distance };
}

function pushInside(start: number, length: number, room: number): number {
  if (start < 0) return VIEWPORT_EDGE_PADDING;
  return start + length > room ? room - length - VIEWPORT_EDGE_PADDING : start;
}
