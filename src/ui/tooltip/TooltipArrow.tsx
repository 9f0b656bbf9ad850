/*
 * Draws the bubble's small triangle as an SVG and positions it absolutely with the shared
 * placement rules. The bubble's side of the trigger selects both the box and the points.
 */
import { View } from 'react-native';
import Svg, { Polygon } from 'react-native-svg';
import { ARROW_SIZE, placeArrow, type ArrowOptions } from '@/kit/tooltip';

/**
 * The viewBox counts in units of ARROW_SIZE, so `top` has its base from 0,0 to 2,0 and its tip one
 * unit below, at 1,1.
 */
const LYING = { width: 2 * ARROW_SIZE, height: ARROW_SIZE, viewBox: '0 0 2 1' };
const STANDING = { width: ARROW_SIZE, height: 2 * ARROW_SIZE, viewBox: '0 0 1 2' };

/** By the bubble's side of the trigger: a triangle that points back at it. */
const SHAPES = {
  top: { box: LYING, points: '0,0 2,0 1,1' },
  bottom: { box: LYING, points: '0,1 2,1 1,0' },
  left: { box: STANDING, points: '0,0 0,2 1,1' },
  right: { box: STANDING, points: '1,0 1,2 0,1' },
};

export function TooltipArrow({ color = 'white', ...arrow }: ArrowOptions & { color?: string }) {
  const { box, points } = SHAPES[arrow.placement];

  return (
    <View aria-hidden style={{ position: 'absolute', ...placeArrow(arrow) }} testID="tooltip-arrow">
      <Svg {...box}>
        <Polygon points={points} fill={color} />
      </Svg>
    </View>
  );
}
