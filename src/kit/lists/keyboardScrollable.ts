/** Props for a scroll view that may hold no control: a keyboard reaches it, and can scroll it. */
export const KEYBOARD_SCROLLABLE = { role: 'group', tabIndex: 0 } as const;
