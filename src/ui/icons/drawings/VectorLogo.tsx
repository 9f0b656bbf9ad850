/*
 * Draws the wordmark from shared outlines, under one accessible name held by the wrapping view.
 * `color` reaches the letters only; the ball stays yellow.
 */
import { View } from 'react-native';
import { Circle, G, Path, Svg } from 'react-native-svg';
import { INK, type IconProps } from '../iconProps';
import { LOGO } from './logoOutline';

/**
 * Each letter's path opens with an absolute `M`, so joined together they still start in their own
 * places.
 */
const LETTERS = Object.values(LOGO.letters).join('');

/** The wordmark; its last letter is the ball. */
export function VectorLogo({
  width = 91,
  height = 24,
  color = INK.white,
  style,
  testID,
}: IconProps) {
  return (
    <View accessible role="img" aria-label="Kelvaro" style={style} testID={testID}>
      <Svg viewBox={`0 0 ${LOGO.width} ${LOGO.height}`} width={width} height={height}>
        <G fill="none" strokeWidth={LOGO.strokeWidth} strokeLinecap="round" strokeLinejoin="round">
          <Path d={LETTERS} stroke={color} />
          <Circle {...LOGO.ball} stroke={INK.yellow} />
        </G>
      </Svg>
    </View>
  );
}
