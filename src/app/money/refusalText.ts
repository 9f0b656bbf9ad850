import type { RefusalReason } from '../account';
import { translate } from '../i18n';

/** Nothing for a reason that only the caller knows. */
export function getRefusalText(reason: RefusalReason): string | undefined {
  if (reason === 'signed-out') return translate('vm_core:core.notDone.signedOut');
  return reason === 'too-many' ? translate('vm_core:core.notDone.tooMany') : undefined;
}
