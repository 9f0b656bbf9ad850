import type { Ref } from 'react';
import { Text as NativeText, type TextProps as NativeTextProps } from 'react-native';
import { cn } from '../styles';

const HEADING_LEVELS = { span: undefined, h1: 1, h2: 2, h3: 3, h4: 4 };

export interface TextProps extends NativeTextProps {
  as?: keyof typeof HEADING_LEVELS;
  ref?: Ref<NativeText>;
}

export function Text({ as = 'span', className, ...props }: TextProps) {
  const level = HEADING_LEVELS[as];
  return (
    <NativeText
      role={level ? 'heading' : undefined}
      aria-level={level}
      className={cn('font-sans text-lg text-foreground', className)}
      {...props}
    />
  );
}
