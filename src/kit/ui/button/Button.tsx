import { cn, useCSSVariable } from '../../styles';
import { ButtonFrame, type ButtonFrameProps } from './ButtonFrame';

const FILLED = { disabledBox: 'bg-base-400', disabledLabel: 'text-base-100' };
const OUTLINED = { disabledBox: 'border-base-200', disabledLabel: 'text-base-200' };
const BARE = { disabledBox: '', disabledLabel: 'text-base-200' };

const DARK_INK = { label: 'text-primary-foreground', spinner: '--color-primary-foreground' };
const WHITE_INK = { label: 'text-white', spinner: '--color-white' };
const YELLOW_INK = { label: 'text-primary', spinner: '--color-primary' };
const GREEN_INK = { label: 'text-success', spinner: '--color-success' };

const LOOKS = {
  primary: { ...FILLED, ...DARK_INK, box: 'bg-primary' },
  secondary: { ...FILLED, ...DARK_INK, box: 'bg-white' },
  success: { ...FILLED, ...DARK_INK, box: 'bg-success' },
  destructive: { ...FILLED, ...WHITE_INK, box: 'bg-destructive' },
  outline: { ...OUTLINED, ...WHITE_INK, box: 'border border-white' },
  outlinePrimary: { ...OUTLINED, ...YELLOW_INK, box: 'border border-primary' },
  outlineSuccess: { ...OUTLINED, ...GREEN_INK, box: 'border border-success' },
  ghost: { ...BARE, ...WHITE_INK, box: '' },
  link: { ...BARE, ...YELLOW_INK, box: 'px-0', label: 'text-primary underline' },
};

export type KitButtonVariant = keyof typeof LOOKS;

export interface KitButtonProps extends Omit<ButtonFrameProps, 'spinnerColor'> {
  variant?: KitButtonVariant;
}

/** The button to take unless a themed sheet must style it; its label is its children. */
export function Button({
  variant = 'primary',
  className,
  textClassName,
  ...props
}: KitButtonProps) {
  const look = LOOKS[variant];
  const spinnerColor = useCSSVariable(props.disabled ? '--color-base-100' : look.spinner);

  return (
    <ButtonFrame
      {...props}
      spinnerColor={spinnerColor}
      className={cn(look.box, props.disabled && look.disabledBox, className)}
      textClassName={cn(look.label, props.disabled && look.disabledLabel, textClassName)}
    />
  );
}
