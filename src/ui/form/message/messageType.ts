/**
 * The tones of a helper message, which pick its colour and badge.
 */
export type MessageType = 'error' | 'success' | 'info';
