/*
 * Carries the drawer's open flag and its setter from DrawerLayout to whatever is rendered inside
 * it.
 */
import type { Dispatch, SetStateAction } from 'react';
import { createRequiredContext } from '@/kit/hooks';

interface DrawerState {
  isOpen: boolean;
  setIsOpen: Dispatch<SetStateAction<boolean>>;
}

export const [DrawerContext, useDrawerContext] =
  createRequiredContext<DrawerState>('DrawerProvider');
