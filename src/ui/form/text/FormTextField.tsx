import { useWatch, type FieldPath, type FieldValues } from 'react-hook-form';
import { Keyboard, View } from 'react-native';
import { useRazoruzuTranslation } from '@/app/i18n';
import { createThemedStyles } from '@/ui/theme';
import type { FieldBinding } from '../fieldBinding';
import { ErrorSlot } from '../message/ErrorSlot';
import { useField } from '../useField';
import { FormLabelText } from './FormLabelText';
import { FormTextFieldBase, type FormTextFieldBaseProps } from './FormTextFieldBase';
import { FormTextFieldReactiveErrors } from './FormTextFieldReactiveErrors';
import type { LiveRule } from './liveRules';

export type FormTextFieldProps<Values extends FieldValues, Output> = FieldBinding<Values, Output> &
  Omit<FormTextFieldBaseProps, 'value' | 'onChange' | 'onBlur' | 'ref'> & {
    /** A translation key. */
    label?: string;
    withoutErrors?: boolean;
    /** Shows `reactiveErrors` in place of the error line. */
    withReactive?: boolean;
    reactiveErrors?: readonly LiveRule[];
    /** The field whose value the rules get as their second argument. */
    reactiveCompareTo?: FieldPath<Values>;
  };

export function FormTextField<Values extends FieldValues, Output = Values>({
  control,
  name,
  label,
  withoutErrors,
  withReactive,
  reactiveErrors = [],
  reactiveCompareTo,
  testID,
  ...baseProps
}: FormTextFieldProps<Values, Output>) {
  const { t } = useRazoruzuTranslation();
  const styles = useStyles();
  const {
    field: { ref, value, onChange, onBlur },
    fieldState: { error, isTouched, isDirty, invalid },
    isSubmitting,
  } = useField({ control, name });
  const watched = useWatch({ control, name: reactiveCompareTo ?? name });
  // A key that is not taken has cost a proposed number its selection: the next would be added to it.
  const isTypedOver = baseProps.selectTextOnFocus;
  const change = isSubmitting && isTypedOver ? () => Keyboard.dismiss() : onChange;

  const messages = withReactive ? (
    <FormTextFieldReactiveErrors
      compareValue={reactiveCompareTo && watched}
      isTouched={isTouched || isDirty || invalid}
      reactiveErrors={reactiveErrors}
      testID={testID}
      value={value}
    />
  ) : (
    <ErrorSlot message={error?.message} testID={testID} />
  );

  return (
    <View style={styles.column} testID={testID}>
      <FormLabelText label={label} />
      <FormTextFieldBase
        aria-busy={isSubmitting}
        aria-invalid={invalid}
        aria-label={label ? t(label) : undefined}
        {...baseProps}
        ref={ref}
        onBlur={onBlur}
        onChange={change}
        testID={testID}
        value={value}
      />
      {!withoutErrors && messages}
    </View>
  );
}

const useStyles = createThemedStyles((theme) => ({
  // Fields in one row share its width; `flex: 1` would also make them share a column's height.
  column: { width: '100%', flexShrink: 1, gap: theme.spacing.xs },
}));
