/*
 * Dims BasePressable while it is pressed; the caller's classes follow the built-in one.
 */
import { cn } from '@/kit/styles';
import { BasePressable, type BasePressableProps } from '@/kit/ui';

export function Pressable({ className, ...props }: BasePressableProps) {
  return <BasePressable {...props} className={cn('active:opacity-80', className)} />;
}
