import type { ReactNode } from 'react';
import { type Control, type FieldPath, type FieldValues, get, useFormState } from 'react-hook-form';
import { Box } from '@/kit/ui';
import { ErrorSlot } from '@/ui/form';

interface FormGroupedErrorsProps<Values extends FieldValues> {
  control: Control<Values>;
  /** The fields in a row, and the record itself where a rule is about the whole of it. */
  names: FieldPath<Values>[];
  testID?: string;
  children: ReactNode;
}

/** Fields side by side, which show one message for all of them: the first that there is. */
export function FormGroupedErrors<Values extends FieldValues>({
  control,
  names,
  testID,
  children,
}: FormGroupedErrorsProps<Values>) {
  const { errors } = useFormState({ control, name: names });
  const message = names
    .flatMap((name): unknown[] => [
      get(errors, `${name}.message`),
      get(errors, `${name}.root.message`),
    ])
    .find((text): text is string => typeof text === 'string' && text !== '');

  return (
    <Box className="gap-1" testID={testID}>
      <Box className="flex-row gap-2">{children}</Box>
      <ErrorSlot message={message} testID={testID} />
    </Box>
  );
}
