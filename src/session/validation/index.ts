export { EmailSchema, ZodBaseEmail } from './email';
export { passwordReactiveErrors, PasswordSchema } from './password';
export { isFieldUnique, UNIQUES } from './uniqueness';
