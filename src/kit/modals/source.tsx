import { createContext, use, type ReactNode } from 'react';

/** The kinds of place from which a modal can be opened, where that is not a plain screen. @public */
export const MODAL_SOURCES = { IOS_NATIVE_MODAL_SCREEN: 'IOS_NATIVE_MODAL_SCREEN' } as const;

type ModalSource = (typeof MODAL_SOURCES)[keyof typeof MODAL_SOURCES];

const ModalSourceContext = createContext<ModalSource | undefined>(undefined);

interface ModalSourceProviderProps {
  value: ModalSource;
  children: ReactNode;
}

/**
 * Names the kind of place in which modals are opened below it. There is one modal host above all of
 * them, so nothing depends on it. @public
 */
export function ModalSourceProvider({ value, children }: ModalSourceProviderProps) {
  return <ModalSourceContext value={value}>{children}</ModalSourceContext>;
}

/** @public */
export const useModalSource = () => use(ModalSourceContext);
