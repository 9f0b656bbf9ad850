/*
 * The pressable row under both `Checkbox` and `Radio`. They supply the role, the press handler and
 * the mark as `children`; the row adds the label and the checked state.
 */
import { cn } from '@/kit/styles';
import { Text, TouchableView, type TouchableViewProps } from '@/kit/ui';

export type ChoiceProps = Pick<
  TouchableViewProps,
  'className' | 'style' | 'testID' | 'aria-label'
> & {
  checked?: boolean;
  disabled?: boolean;
  label?: string;
  /**
   * For the label, leaving it out is the same as "small".
   */
  size?: 'small' | 'big';
};

type Props = ChoiceProps & Pick<TouchableViewProps, 'role' | 'onPress' | 'children'>;

/** The mark of a checkbox or a radio with its label. */
export function ChoiceRow({ checked = false, label, size, className, children, ...props }: Props) {
  // `disabled` stays in `props`, so it reaches `TouchableView` with the spread and also dims the
  // row.
  return (
    <TouchableView
      {...props}
      aria-checked={checked}
      className={cn(
        'min-h-10 flex-row items-center gap-2',
        props.disabled && 'opacity-50',
        className,
      )}
    >
      {children}
      <Text className={cn('shrink', size === 'big' ? 'text-lg' : 'text-md')}>{label}</Text>
    </TouchableView>
  );
}
