export { Button, type ButtonProps } from './Button';
export { ButtonVariants, type ButtonVariant } from './buttonLooks';
