import { zodResolver } from '@hookform/resolvers/zod';
import { useForm, type UseFormReturn } from 'react-hook-form';
import { z } from 'zod';

/** In months. */
export const SELF_EXCLUSION_DURATION = { THREE_MONTHS: 3, SIX_MONTHS: 6 } as const;

const AccountFormSchema = z.object({
  reason: z.string().optional(),
  // The server judges it. The field turns red without words.
  password: z.string().trim().min(1, ' '),
  months: z.enum(['THREE_MONTHS', 'SIX_MONTHS']),
});

export type AccountFormValues = z.infer<typeof AccountFormSchema>;
export type AccountForm = UseFormReturn<AccountFormValues>;

/** What a break or the closing of the account asks for; each uses what it needs. */
export function useAccountForm(): AccountForm {
  return useForm<AccountFormValues>({
    mode: 'onChange',
    defaultValues: { password: '', months: 'THREE_MONTHS' },
    resolver: zodResolver(AccountFormSchema),
  });
}
