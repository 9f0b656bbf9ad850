import { z } from 'zod';

export const CustomerId = z.object({
  customerId: z.union([z.number(), z.string().trim().min(1).transform(Number).pipe(z.number())]),
});

export const AuthLoginData = CustomerId.extend({ token: z.string() });

export const LoginData = AuthLoginData.extend({
  mobileNumber: z.string(),
  language: z.string(),
  currencyCode: z.string(),
  balance: z.number(),
  sessionStart: z.number(),
  login: z.string(),
  firstName: z.string(),
  lastName: z.string(),
  countryCode: z.string(),
  email: z.string(),
  accountStatus: z.number(),
});
export type LoginData = z.infer<typeof LoginData>;

export const SessionUser = LoginData.partial({ balance: true, currencyCode: true, token: true });
export type SessionUser = z.infer<typeof SessionUser>;

/** The customer as screens show them. */
export const ProfileData = LoginData.pick({
  customerId: true,
  email: true,
  login: true,
  mobileNumber: true,
  firstName: true,
  lastName: true,
})
  .partial()
  .nullish()
  .transform((user) => {
    if (!user) return { customerId: null, email: '', login: '', mobileNumber: '', fullName: '' };
    const { customerId, email, login, mobileNumber, firstName = '', lastName = '' } = user;
    const fullName = `${firstName} ${lastName}`.trim() || undefined;
    return { customerId, email, login, mobileNumber, fullName };
  });
export type ProfileData = z.infer<typeof ProfileData>;

export const LoginFormSchema = z.strictObject({
  // Keyboards put a space behind a name that they suggest.
  login: z.string().trim().min(1, 'vm_common:loginForm.login.errors.required'),
  password: z.string().min(1, 'vm_common:loginForm.password.errors.required'),
});
export type LoginFormSchema = z.infer<typeof LoginFormSchema>;
