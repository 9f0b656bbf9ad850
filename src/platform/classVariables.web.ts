import type * as Phone from './classVariables';

// Not through Uniwind: in a browser it drops the variables that are set before its first render. Once
// it keeps them, the phone's half can serve both.
export const setClassVariables: typeof Phone.setClassVariables = (variables) => {
  for (const [name, value] of Object.entries(variables)) {
    document.documentElement.style.setProperty(name, String(value));
  }
};
