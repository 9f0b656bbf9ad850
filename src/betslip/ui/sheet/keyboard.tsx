import { createContext, type ReactNode, use, useEffect, useState } from 'react';
import { onKeyboardChange } from '@/platform/keyboard';

/** The header, the tabs and the fullest footer, with a message above it. */
const COMFORTABLE_HEIGHT = 480;

const RoomContext = createContext<number | undefined>(undefined);

export function KeyboardWatch({ children }: { children: ReactNode }) {
  const [roomAbove, setRoomAbove] = useState<number>();
  useEffect(() => onKeyboardChange(setRoomAbove), []);
  return <RoomContext value={roomAbove}>{children}</RoomContext>;
}

export const useIsKeyboardShown = () => use(RoomContext) !== undefined;

export const useIsCramped = () => (use(RoomContext) ?? Infinity) < COMFORTABLE_HEIGHT;

/** Gives way to the stake, its chips and the button while the keyboard leaves no room for all. */
export function UnlessCramped({ children }: { children: ReactNode }) {
  return useIsCramped() ? null : children;
}
