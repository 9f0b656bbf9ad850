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
  ref?: Ref<View>;
}

export function Box({ as = 'div', ...props }: BoxProps) {
  return <View role={ROLES[as]} {...props} />;
}
