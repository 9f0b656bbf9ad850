import { zodResolver } from '@hookform/resolvers/zod';
import { useForm, type DefaultValues, type FieldValues } from 'react-hook-form';
import type { z } from 'zod';
import { useOneAtATime } from '@/kit/hooks';

interface AuthFormOptions<Values extends FieldValues> {
  schema: z.ZodType<Values, Values>;
  defaultValues: DefaultValues<Values>;
  /** The account call that takes the values. It shows its own failures. */
  request: { mutateAsync: (values: Values) => Promise<unknown> };
}

/** A form that is checked on every change and sent by its button or the keyboard, one at a time. */
export function useAuthForm<Values extends FieldValues>(options: AuthFormOptions<Values>) {
  const { schema, defaultValues, request } = options;
  const { control, handleSubmit, setFocus } = useForm<Values, unknown, Values>({
    resolver: zodResolver(schema),
    defaultValues,
    mode: 'onChange',
  });

  const submit = useOneAtATime(() => handleSubmit((values) => request.mutateAsync(values))());

  return { control, setFocus, submit };
}
