/*
 * Turns a message from the schema into the text to show.
 */
import { useRazoruzuTranslation } from '@/app/i18n';
import { parseValidationMessage } from './validationMessage';

export function useValidationTranslation(message?: string): string {
  const { t } = useRazoruzuTranslation();
  if (!message) return '';
  const { key, params } = parseValidationMessage(message);
  // Trimming makes a blank translation empty, and the helper text then draws nothing.
  return t(key, params).trim();
}
