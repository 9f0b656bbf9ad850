import type { Ref } from 'react';
import { View, type Role, type ViewProps } from 'react-native';

const ROLES = {
  div: undefined,
  nav: 'navigation',
  header: 'banner',
  main: 'main',
  section: 'region',
  footer: 'contentinfo',
  ul: 'list',
  li: 'listitem',
} satisfies Record<string, Role | undefined>;

export interface BoxProps extends ViewProps {
  /** What the box is to a screen reader, and its element in the browser. */
  as?: keyof typeof ROLES;
  /** Something lies over the box: no screen reader and no browser's keyboard gets in. */
  isCovered?: boolean;
  ref?: Ref<View>;
}

export function Box({ as = 'div', isCovered, ...props }: BoxProps) {
  return (
    <View
      role={ROLES[as]}
      // Android takes a plain box apart, and would not speak what changes in it.
      collapsable={props['aria-live'] ? false : undefined}
      {...(isCovered !== undefined && coverProps(isCovered))}
      {...props}
    />
  );
}

const coverProps = (isCovered: boolean) => ({
  'aria-hidden': isCovered,
  // Only browsers know it.
  inert: isCovered,
  // Without it Android may flatten the box, and has to move all its content into a new view once it
  // is covered.
  collapsable: false,
});
