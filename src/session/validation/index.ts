export { EmailSchema, ZodBaseEmail } from './email';
export { INPUT_MASKS } from './masks';
export { offerToSignIn } from './offerToSignIn';
export { passwordReactiveErrors, PasswordSchema } from './password';
export {
  ALPHANUMERIC_1,
  NO_WHITE_SPACES,
  NON_ALPHANUMERIC,
  NOT_NUMBERS,
  NUMBERS,
  PESEL,
  POLISH_CHARS_1,
  POLISH_CHARS_2,
  POSTAL_CODE,
  SPECIAL_CHARS_1,
  SPECIAL_CHARS_2,
  STRUCTURE_1,
  STRUCTURE_2,
  STRUCTURE_3,
  STRUCTURE_4,
  STRUCTURE_5,
  STRUCTURE_6,
  WHITE_SPACES_2,
} from './patterns';
export { mustBeFree, UNIQUES } from './uniqueness';
