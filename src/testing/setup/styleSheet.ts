// Stands for the style sheet: class names give no styles in Jest.
export const styleSheet = {};
