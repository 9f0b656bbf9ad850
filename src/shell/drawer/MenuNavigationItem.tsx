/*
 * Draws one row of the drawer, with an optional icon and badge, and marks it as the current page
 * when active. It holds no state: the sections decide what is active and what a press does.
 */
import type { ReactNode } from 'react';
import { BreakpointsQuery, useResponsiveView } from '@/kit/responsive';
import { cn, useCSSVariable } from '@/kit/styles';
import { Text, TouchableView } from '@/kit/ui';
import type { RouteIcon } from '@/layouts';

interface MenuNavigationItemProps {
  name: string;
  icon?: RouteIcon;
  badge?: ReactNode;
  isActive?: boolean;
  onPress: () => void;
  testID: string;
}

export function MenuNavigationItem(props: MenuNavigationItemProps) {
  const { name, icon, badge, isActive = false, onPress, testID } = props;
  const isNarrow = useResponsiveView(BreakpointsQuery.isMobile);
  // One colour for both the icon and the name, so the two cannot differ.
  const color = useCSSVariable(isActive ? '--color-white' : '--color-base-100');
  const Icon = isActive ? icon?.Active : icon?.Default;

  // The left border is there in both states, only transparent when inactive, so the name does not
  // shift when the row becomes active.
  return (
    <TouchableView
      role="link"
      aria-current={isActive ? 'page' : undefined}
      className={cn(
        'min-h-11 flex-row items-center gap-3 border-l-3 border-transparent pr-3 pl-[9px]',
        isActive && 'border-primary bg-base-600',
      )}
      onPress={() => onPress()}
      testID={testID}
    >
      {Icon && <Icon color={color} />}
      <Text className={cn(isNarrow ? 'text-xl' : 'text-md', 'shrink leading-6')} style={{ color }}>
        {name}
      </Text>
      {badge}
    </TouchableView>
  );
}
