import { z } from 'zod';
import { numeric, optionalFields } from '@/kit/data';

export const CustomerId = z.object({ customerId: numeric });

export const AuthLoginData = CustomerId.extend({ token: z.string() });

/** The whole answer to a sign-in, as the account platform describes it. @public */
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

/** What the app reads of it. Only who has signed in must be known. */
export const SessionUser = CustomerId.extend(
  optionalFields(
    LoginData.pick({
      login: true,
      email: true,
      firstName: true,
      lastName: true,
      mobileNumber: true,
      sessionStart: true,
    }).shape,
  ),
);
export type SessionUser = z.infer<typeof SessionUser>;

export const NewSession = SessionUser.extend(AuthLoginData.shape);
export type NewSession = z.infer<typeof NewSession>;

/** The customer as screens show them. */
export const ProfileData = SessionUser.partial()
  .nullish()
  .transform((user) => {
    if (!user) return { customerId: null, email: '', login: '', mobileNumber: '', fullName: '' };
    const { customerId, email, login, mobileNumber, firstName = '', lastName = '' } = user;
    const fullName = `${firstName} ${lastName}`.trim() || undefined;
    return { customerId, email, login, mobileNumber, fullName };
  });
export type ProfileData = z.infer<typeof ProfileData>;

export const LoginFormSchema = z.strictObject({
  // Keyboards put a space behind a name that they suggest, and a copied password brings one along.
  login: z.string().trim().min(1, 'vm_common:loginForm.login.errors.required'),
  password: z.string().trim().min(1, 'vm_common:loginForm.password.errors.required'),
});
export type LoginFormSchema = z.infer<typeof LoginFormSchema>;
