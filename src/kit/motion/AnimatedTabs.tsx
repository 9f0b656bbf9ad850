/*
 * Fades the content in anew when `activeKey` changes: the new key makes React mount another box.
 */
import type { ReactNode } from 'react';
import { FadeIn } from 'react-native-reanimated';
import { AnimatedBox } from './AnimatedBox';

export function AnimatedTabs({ activeKey, children }: { activeKey: string; children: ReactNode }) {
  return (
    <AnimatedBox key={activeKey} entering={FadeIn}>
      {children}
    </AnimatedBox>
  );
}
