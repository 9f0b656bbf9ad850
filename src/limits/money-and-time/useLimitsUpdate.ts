import { UserApiClient, useUserMutation } from '@/app/account';
import { useRazoruzuTranslation } from '@/app/i18n';
import { getQueryClient } from '@/kit/query';
import { showToast } from '@/kit/toasts';
import {
  type LimitRequest,
  LIMITS_DATA_KEY,
  LimitsAnswer,
  refreshLimits,
  refusalText,
} from '@/limit-rules';

/** Sends the changed limits, and says what became of them. */
export function useLimitsUpdate() {
  const { t } = useRazoruzuTranslation();
  return useUserMutation({
    mutationKey: ['limitsUpdate'],
    errorCodes: () => ({ default: 'vm_common:account.limits.submitErrorToastMessage' }),
    async mutationFn(changes: LimitRequest[]) {
      const answer = await UserApiClient.put('/customer/limits', changes);
      return LimitsAnswer.parse(answer.data).data;
    },
    onSuccess(answer, changes) {
      const refusal = refusalText(answer, changes, t);
      if (refusal) showToast.error(refusal);
      else showToast.success(t('vm_common:account.limits.submitSuccessToastMessage'));
    },
    onSettled(_answer, error) {
      const reload = refreshLimits({ throwOnError: true }).catch(forgetLimits);
      // After a success it is waited for, or the old values would show once more.
      return error ? undefined : reload;
    },
  });
}

/** After a change the old values would mislead. Without any, the screen says so and can try again. */
function forgetLimits() {
  void getQueryClient().resetQueries({ queryKey: [LIMITS_DATA_KEY] });
}
