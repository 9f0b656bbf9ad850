import { Component, createRef } from 'react';
import type { View } from 'react-native';
import Animated from 'react-native-reanimated';
import type { Slide, SlidingBoxProps } from './slidingBox';

/** The boxes of the change that is being rendered, and where they were before it. */
const moves = new Map<HTMLElement, { from: DOMRect; slide: Slide }>();

/**
 * The library's own transition writes a style sheet for each box that moves, and the next one
 * measures the whole page anew: a list of 300 rows would stand still for seconds. This can go once
 * the library measures all of them first.
 */
export class SlidingBox extends Component<SlidingBoxProps> {
  private readonly view = createRef<View>();
  private readonly element = () => this.view.current as unknown as HTMLElement | null;

  override getSnapshotBeforeUpdate() {
    return this.props.slide ? (this.element()?.getBoundingClientRect() ?? null) : null;
  }

  override componentDidUpdate(_props: unknown, _state: unknown, from: DOMRect | null) {
    const { slide } = this.props;
    const element = this.element();
    // A second render in the same moment starts from a place that nobody has seen.
    if (!slide || !element || !from || moves.has(element)) return;
    if (moves.size === 0) queueMicrotask(slideAll);
    moves.set(element, { from, slide });
  }

  override render() {
    const { slide: _, ...props } = this.props;
    return <Animated.View {...props} ref={this.view} />;
  }
}

/** Measures all before it moves any. */
function slideAll() {
  const measured = Array.from(moves, ([element, move]) => ({
    ...move,
    element,
    to: element.getBoundingClientRect(),
  }));
  moves.clear();
  if (matchMedia('(prefers-reduced-motion: reduce)').matches) return;

  const isInWindow = ({ top, bottom }: DOMRect) => bottom > 0 && top < innerHeight;
  for (const { element, from, to, slide } of measured) {
    const [x, y] = [from.left - to.left, from.top - to.top];
    // On a covered screen a box has no size, and no place to come from.
    if (from.width === 0 || (x === 0 && y === 0) || !(isInWindow(from) || isInWindow(to))) continue;
    element.animate([{ transform: `translate(${x}px, ${y}px)` }, { transform: 'none' }], {
      duration: slide.durationMs,
      easing: slide.easing ? `cubic-bezier(${slide.easing.join()})` : 'ease',
      // A box that is still on its way from an earlier move goes on from where it is.
      composite: 'add',
    });
  }
}
