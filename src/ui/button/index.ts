export { Button, type ButtonProps } from './Button';
export { ButtonVariants, getButtonLooks, type ButtonVariant } from './buttonLooks';
