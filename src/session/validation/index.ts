export { EmailSchema, ZodBaseEmail } from './email';
export { INPUT_MASKS } from './masks';
export { passwordReactiveErrors, PasswordSchema } from './password';
export { isFieldUnique, UNIQUES } from './uniqueness';
