import { View } from 'react-native';
import { Circle, G, Path, Svg } from 'react-native-svg';
import { INK, type IconProps } from '../iconProps';

const LETTERS = [
  'M12 13v59M41 32L13 55M25 46l18 26',
  'M58 52h39a20 20 0 1 0-6 14.3',
  'M116 13v59',
  'M133 32l17 40 17-40',
  'M219 52a20 20 0 1 0-40 0a20 20 0 1 0 40 0M219 32v40',
  'M239 32v40M239 52a20 20 0 0 1 20-20h2',
].join('');

/** The wordmark; its last letter is the ball. */
export function Logo({ width = 91, height = 24, color = INK.white, style, testID }: IconProps) {
  return (
    <View accessible role="img" aria-label="Kelvaro" style={style} testID={testID}>
      <Svg viewBox="0 0 326 86" width={width} height={height}>
        <G fill="none" strokeWidth={11} strokeLinecap="round" strokeLinejoin="round">
          <Path d={LETTERS} stroke={color} />
          <Circle cx={294} cy={52} r={20} stroke={INK.yellow} />
        </G>
      </Svg>
    </View>
  );
}
