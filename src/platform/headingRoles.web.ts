import type * as Phone from './headingRoles';

// A browser tells nothing of what lies inside a button, but a heading may hold one.
export const HEADING_ROLES: typeof Phone.HEADING_ROLES = { frame: 'heading', pressable: 'button' };
