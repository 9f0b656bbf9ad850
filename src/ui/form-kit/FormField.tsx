/*
 * The frame that the form's controls share. `useField` finds the field by `control` and `name`,
 * the function passed as `children` draws the control from it, and the field's error fills the
 * message.
 */
import type { ReactNode } from 'react';
import type { ControllerRenderProps, FieldValues } from 'react-hook-form';
import { cn } from '@/kit/styles';
import { Box, Text } from '@/kit/ui';
import { type FieldBinding, useField } from '@/ui/form';
import { FormHelperText } from './FormHelperText';

export type FormFieldProps<Values extends FieldValues, Output> = FieldBinding<Values, Output> & {
  label?: string;
  /**
   * Leaves out the message only; the field's validity does not change.
   */
  withoutErrors?: boolean;
  /**
   * Goes to the message alone, so a control needs to be given its own.
   */
  testID?: string;
};

type Props<Values extends FieldValues, Output> = FormFieldProps<Values, Output> & {
  className?: string;
  /**
   * Has to wire the value and the handlers to the control itself.
   */
  children: (field: ControllerRenderProps<Values>) => ReactNode;
};

/** Joins a control to a field of a form, with the label above it and the field's message below. */
export function FormField<Values extends FieldValues, Output>(props: Props<Values, Output>) {
  const { control, name, label, withoutErrors, testID, className, children } = props;
  const { field, fieldState } = useField({ control, name });

  return (
    <Box className={cn('w-full shrink gap-1', className)}>
      {label ? <Text className="text-sm font-medium text-foreground">{label}</Text> : null}
      {children(field)}
      {!withoutErrors && <FormHelperText message={fieldState.error?.message} testID={testID} />}
    </Box>
  );
}
