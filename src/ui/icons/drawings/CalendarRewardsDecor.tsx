/*
 * Draws a fixed scene of snowflakes and dots in one colour, turning a single arm by steps of 60
 * degrees for each flake.
 */
import { Circle, G, Path } from 'react-native-svg';
import { createDrawing } from './createDrawing';

/** An arm with two pairs of twigs; six of them make a snowflake. */
const ARM = 'M0 0V-24M0 -10L-6 -16M0 -10L6 -16M0 -17L-4.5 -21.5M0 -17L4.5 -21.5';

/**
 * `x` doubles as the React key, so no two flakes may share it. The largest reaches 24 × 1.15 =
 * 27.6 from its centre: from 5.4 to 60.6 of the height of 67.
 */
const FLAKES = [
  { x: 83, y: 33, scale: 1.15 },
  { x: 30, y: 20, scale: 0.6 },
  { x: 138, y: 46, scale: 0.7 },
];

const FLECKS = [
  [52, 54, 2],
  [12, 50, 1.5],
  [116, 12, 2],
  [156, 16, 1.5],
  [60, 8, 1.5],
] as const;

/** Falling snow, for the ground of a reward. */
export const CalendarRewardsDecor = createDrawing(
  { ink: '#14384E', size: [166.51470588235293, 67] },
  (color) => (
    <>
      {FLAKES.map(({ x, y, scale }) => (
        <G key={x} transform={`translate(${x} ${y}) scale(${scale})`}>
          {[0, 60, 120, 180, 240, 300].map((angle) => (
            <Path
              key={angle}
              d={ARM}
              transform={`rotate(${angle})`}
              fill="none"
              stroke={color}
              strokeWidth={1.75}
              strokeLinecap="round"
            />
          ))}
        </G>
      ))}
      {FLECKS.map(([x, y, radius]) => (
        <Circle key={x} cx={x} cy={y} r={radius} fill={color} />
      ))}
    </>
  ),
);
