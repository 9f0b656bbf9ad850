import type { ReactNode } from 'react';
import type { Insets } from 'react-native';
import type * as Phone from './hitArea';

/** The area is placed from inside its pressable's border. */
const BORDER = 1;

// A browser knows no hit slop, but gives a pressable the presses on a child that sticks out of it.
export const withHitArea: typeof Phone.withHitArea = (content, hitSlop) => {
  if (!hitSlop) return content;
  const behindArea = (children: ReactNode) => (
    <>
      {renderArea(hitSlop)}
      {children}
    </>
  );
  return typeof content === 'function'
    ? (state) => behindArea(content(state))
    : behindArea(content);
};

function renderArea(slop: Insets | number) {
  const inset = (['top', 'right', 'bottom', 'left'] as const)
    .map((side) => (typeof slop === 'number' ? slop : slop[side]))
    .map((reach) => `${reach ? -reach - BORDER : 0}px`)
    .join(' ');
  // Behind the content by its layer too: a text field would get no press through it.
  return <span style={{ position: 'absolute', inset, zIndex: -1 }} />;
}
