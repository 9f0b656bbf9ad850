import { Text } from '@/kit/ui';

/** Heads a `Dropdown` that stands outside a form. Nothing without a label. @public */
export function DropdownLabel({ label }: { label?: string }) {
  return label ? <Text className="text-lg font-medium text-foreground">{label}</Text> : null;
}
