import { cn } from './cn';

type Variants<Slot extends string> = Record<string, Record<string, Partial<Record<Slot, string>>>>;

/** A variant with the options "true" and "false" is chosen by a boolean. */
type Choice<V> = {
  [Name in keyof V]?: keyof V[Name] extends 'true' | 'false' ? boolean : keyof V[Name];
};

interface SlotConfig<Slot extends string, V> {
  slots: Record<Slot, string>;
  variants: V;
  defaultVariants?: NoInfer<Choice<V>>;
}

/** For a component of several boxes: gives each box's classes for a choice of variants. */
export function createSlotVariants<Slot extends string, V extends Variants<Slot>>({
  slots,
  variants,
  defaultVariants,
}: SlotConfig<Slot, V>) {
  return (choice?: Choice<V>): Record<Slot, string> => {
    const classes = { ...slots };
    for (const name in variants) {
      const chosen = variants[name]?.[String(choice?.[name] ?? defaultVariants?.[name] ?? false)];
      for (const slot in slots) classes[slot] = cn(classes[slot], chosen?.[slot]);
    }
    return classes;
  };
}
