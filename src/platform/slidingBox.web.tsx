import { Component, createRef } from 'react';
import type { View } from 'react-native';
import Animated from 'react-native-reanimated';
import type { Slide, SlidingBoxProps } from './slidingBox';

interface Move {
  element: HTMLElement;
  from: DOMRect;
  slide: Slide;
}

/** Those of the change that is being rendered. */
let moves: Move[] = [];

/**
 * The library's own transition writes a style sheet for each box that moves, and the next one
 * measures the whole page anew: a list of 300 rows would stand still for seconds.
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
    if (!slide || !element || !from) return;
    if (moves.length === 0) queueMicrotask(slideAll);
    moves.push({ element, from, slide });
  }

  override render() {
    const { slide: _, ...props } = this.props;
    return <Animated.View {...props} ref={this.view} />;
  }
}

/** Measures all before it moves any. */
function slideAll() {
  const isReduced = matchMedia('(prefers-reduced-motion: reduce)').matches;
  const isInWindow = ({ top, bottom }: DOMRect) => bottom > 0 && top < innerHeight;
  const measured = moves.map((move) => ({ ...move, to: move.element.getBoundingClientRect() }));
  moves = [];
  if (isReduced) return;
  for (const { element, from, to, slide } of measured) {
    const [x, y] = [from.left - to.left, from.top - to.top];
    if ((x === 0 && y === 0) || !(isInWindow(from) || isInWindow(to))) continue;
    element.animate([{ transform: `translate(${x}px, ${y}px)` }, { transform: 'none' }], {
      duration: slide.durationMs,
      easing: slide.easing ? `cubic-bezier(${slide.easing.join()})` : 'ease',
      // A box that is still on its way from an earlier move goes on from where it is.
      composite: 'add',
    });
  }
}
