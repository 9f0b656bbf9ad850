import { useState } from 'react';

export interface TooltipToggleOptions {
  /** Blocks opening, not closing. */
  disabled?: boolean;
  onOpenChange?: (isOpen: boolean) => void;
}

export function useTooltipToggle({ disabled, onOpenChange }: TooltipToggleOptions) {
  const [isOpen, setIsOpen] = useState(false);

  function change(next: boolean) {
    if (next === isOpen || (next && disabled)) return;
    setIsOpen(next);
    onOpenChange?.(next);
  }

  return { isOpen, handleToggle: () => change(!isOpen), handleClose: () => change(false) };
}
