import type * as Phone from './classVariables';

// Not by the engine: in a browser it drops what was set before it drew for the first time.
export const setClassVariables: typeof Phone.setClassVariables = (variables) => {
  for (const [name, value] of Object.entries(variables)) {
    document.documentElement.style.setProperty(name, String(value));
  }
};
