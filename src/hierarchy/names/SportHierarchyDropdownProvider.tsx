import { createContext, type ReactNode, use, useState } from 'react';

const DropdownContext = createContext<{ isOpen?: boolean; toggleIsOpen?: () => void }>({});

/** Whether a node of the sport tree shows its children. On the phone every node starts closed. */
export function SportHierarchyDropdownProvider({ children }: { children: ReactNode }) {
  const [isOpen, setOpen] = useState(false);
  const toggleIsOpen = () => setOpen((wasOpen) => !wasOpen);
  return <DropdownContext value={{ isOpen, toggleIsOpen }}>{children}</DropdownContext>;
}

/** Empty for a row outside any dropdown. */
export function useSportHierarchyDropdown() {
  return use(DropdownContext);
}
