import { setClassVariables } from '@/platform/classVariables';
import { getTextScale, isTextScaledBySystem, watchTextScale } from '@/platform/textScale';
import { getTextScales } from './textScale';

/** Keeps the class names at the customer's text size; the themes follow in `ThemeProvider`. */
export function followTextScale(): void {
  const apply = () => {
    const { letterScale, boxScale } = getTextScales(getTextScale(), isTextScaledBySystem);
    setClassVariables({ '--letter-scale': letterScale, '--box-scale': boxScale });
  };
  apply();
  watchTextScale(apply);
}
