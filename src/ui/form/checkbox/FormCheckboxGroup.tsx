/*
 * Draws a select-all row above one checkbox for each listed form field. The select-all row has no
 * field of its own: its state is worked out from the watched values, and a press writes the new
 * state to every listed field.
 */
import {
  useFormContext,
  useFormState,
  useWatch,
  type Control,
  type FieldPath,
  type FieldValues,
} from 'react-hook-form';
import { FormCheckbox, type FormCheckboxOptions } from './FormCheckbox';
import { FormCheckboxBase, type CheckboxLook } from './FormCheckboxBase';

type Props<Values extends FieldValues, Output> = CheckboxLook & {
  control: Control<Values, unknown, Output>;
  /** One checkbox per form field, by the field's name. */
  options: Partial<Record<FieldPath<Values>, Partial<FormCheckboxOptions>>>;
};

/** A select-all row above its checkboxes. It must stand inside the form's `FormProvider`. */
export function FormCheckboxGroup<Values extends FieldValues, Output = Values>({
  control,
  options,
  ...selectAll
}: Props<Values, Output>) {
  // Writing goes through the context and watching through the `control` prop, so both must belong
  // to the same form. Otherwise a press would change one form while the row showed another.
  const { setValue } = useFormContext();
  const { isSubmitting } = useFormState({ control });
  const names = Object.keys(options) as FieldPath<Values>[];
  // With values true and undefined the row shows as unchecked, and a press then sets both to true.
  // Once all are true, the next press sets them all to false.
  const values: readonly unknown[] = useWatch({ control, name: names });

  return (
    <>
      <FormCheckboxBase
        disabled={isSubmitting}
        {...selectAll}
        onChange={(isChecked) => names.forEach((name: string) => setValue(name, isChecked))}
        value={values.every(Boolean)}
      />
      {names.map((name) => (
        <FormCheckbox
          key={name}
          text=""
          {...options[name]}
          alignText={selectAll.alignText}
          control={control}
          name={name}
        />
      ))}
    </>
  );
}
