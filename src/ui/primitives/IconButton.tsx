import { isValidElement, type ReactElement } from 'react';
import { getHitSlop, TouchableView, type TouchableViewProps } from '@/kit/ui';
import { ICON_SIZE, type IconComponent, type IconProps } from '@/ui/icons';

interface IconButtonProps
  extends Omit<TouchableViewProps, 'children'>, Pick<IconProps, 'color' | 'width' | 'height'> {
  /** A ready element, or an icon to render with `color`, `width` and `height`. */
  icon: IconComponent | ReactElement<IconProps>;
}

/** It shows no words, so give it an `aria-label`. One with a large box of its own takes `hitSlop={0}`. */
export function IconButton({ icon: Icon, color, width, height, ...props }: IconButtonProps) {
  const icon = isValidElement<IconProps>(Icon) ? (
    Icon
  ) : (
    <Icon color={color} width={width} height={height} />
  );
  const size: IconProps = icon.props;

  return (
    <TouchableView
      hitSlop={getHitSlop({ width: size.width ?? ICON_SIZE, height: size.height ?? ICON_SIZE })}
      {...props}
    >
      {icon}
    </TouchableView>
  );
}
