export { Button, type ButtonProps } from './Button';
export { ButtonVariants, getButtonLooks } from './buttonLooks';
