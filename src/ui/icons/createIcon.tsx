/*
 * Turns a Lucide shape into an icon component: the look given here supplies defaults, and the
 * caller's props win over them at render.
 */
import type { LucideIcon } from 'lucide-react-native';
import { ICON_SIZE, INK, type IconComponent } from './iconProps';

interface IconLook {
  color?: string;
  isFilled?: boolean;
  strokeWidth?: number;
}

export function createIcon(Shape: LucideIcon, look: IconLook = {}): IconComponent {
  // `stroke` recolours the outline alone, so a filled shape keeps `color` inside.
  return function Icon({ width, height, color = look.color ?? INK.white, stroke, ...props }) {
    return (
      <Shape
        aria-hidden
        {...props}
        width={width ?? height ?? ICON_SIZE}
        height={height ?? width ?? ICON_SIZE}
        color={stroke ?? color}
        fill={look.isFilled ? color : 'none'}
        strokeWidth={look.strokeWidth}
      />
    );
  };
}
