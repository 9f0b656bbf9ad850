import type { Role } from 'react-native';

/**
 * The roles of a heading that can be pressed, and of the frame around it. TalkBack stops only at what
 * can be pressed, so on a phone the press area is itself the heading.
 */
export const HEADING_ROLES: { frame?: Role; pressable: Role } = { pressable: 'heading' };
