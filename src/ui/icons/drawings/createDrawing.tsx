import type { ReactElement } from 'react';
import { Svg } from 'react-native-svg';
import { ICON_SIZE, type IconComponent } from '../iconProps';

interface Canvas {
  /** The colour when the caller names none. */
  ink: string;
  /** Both the coordinates of the drawing and its default size. */
  size?: readonly [width: number, height: number];
}

/** An icon of our own. Given one side only, it keeps its proportions. */
export function createDrawing(
  { ink, size = [ICON_SIZE, ICON_SIZE] }: Canvas,
  draw: (color: string) => ReactElement,
): IconComponent {
  const [ownWidth, ownHeight] = size;

  return function Drawing({ width, height, color = ink, style, testID }) {
    const scale = width === undefined ? (height ?? ownHeight) / ownHeight : width / ownWidth;
    return (
      <Svg
        aria-hidden
        viewBox={`0 0 ${ownWidth} ${ownHeight}`}
        width={width ?? ownWidth * scale}
        height={height ?? ownHeight * scale}
        style={style}
        testID={testID}
      >
        {draw(color)}
      </Svg>
    );
  };
}
