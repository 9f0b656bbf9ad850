import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { type FieldErrors, get, set, useForm, useWatch } from 'react-hook-form';
import { Keyboard } from 'react-native';
import { useRazoruzuTranslation } from '@/app/i18n';
import { useOneAtATime } from '@/kit/hooks';
import { BreakpointsQuery, useResponsiveView } from '@/kit/responsive';
import { Box } from '@/kit/ui';
import {
  FIELDS_INPUT_NAME,
  LimitInputAddon,
  type LimitItem,
  type LimitsFormValues,
  limitTextKey,
  toTypedText,
} from '@/limit-rules';
import { Button } from '@/ui/button';
import { FormNumberField } from '@/ui/form';
import {
  changesOf,
  currentText,
  defaultText,
  faultsOf,
  followLimits,
  isOvertaken,
  toFormValues,
} from './limitChanges';
import { LimitRow } from './LimitRow';
import { useLimitsUpdate } from './useLimitsUpdate';

/** The limits as fields, filled with what holds now. */
export function LimitsForm({ limits, onEnd }: { limits: LimitItem[]; onEnd: () => void }) {
  const { t } = useRazoruzuTranslation();
  const isNarrow = useResponsiveView(BreakpointsQuery.isMobile);
  const { mutateAsync: send } = useLimitsUpdate();
  const { control, formState, getValues, handleSubmit, reset, trigger } = useForm<LimitsFormValues>(
    {
      defaultValues: toFormValues(limits, currentText),
      resolver: (typed) => ({ values: {}, errors: toErrors(faultsOf(limits, typed)) }),
    },
  );
  const { isSubmitting } = formState;
  const values = useWatch({ control }) as LimitsFormValues;
  const changes = changesOf(limits, values);

  const [opened] = useState(limits);
  const followed = useRef(limits);
  // In a layout effect: "Save" would send the old value of a limit that another phone has changed.
  useLayoutEffect(() => {
    // What is being sent stays as it is until the answer has come.
    if (isSubmitting || followed.current === limits) return;
    reset(followLimits(getValues(), followed.current, limits));
    followed.current = limits;
    // A field with the focus has lost its selection: the next digits would be added to the new limit.
    Keyboard.dismiss();
  }, [limits, isSubmitting, getValues, reset]);

  // All fields at once: a daily limit can make the monthly one wrong.
  useEffect(() => void trigger(), [values, trigger]);

  const submit = handleSubmit(async () => {
    // A busy phone hands over the last key together with the press: it has not rendered.
    const latest = changesOf(limits, getValues());
    if (latest.length === 0) return;
    await send(latest);
    onEnd();
  });
  const save = useOneAtATime(() => submit());

  const cancelButton = (
    <Button
      size="big"
      variant="text"
      title={t('vm_common:account.limits.cancelLimitsButtonLabel')}
      disabled={isSubmitting}
      onPress={onEnd}
      testID="limitsCancelLimitsButton"
    />
  );

  return (
    <>
      <Box className="gap-2" testID="limits-data-list">
        {limits.map((limit) => (
          <LimitRow
            key={limit.type.code}
            limit={limit}
            // As far from the next as a field, which has room for its message.
            className={limit.extended.isPending ? 'pb-5' : ''}
            isEditing
            isOvertaken={isOvertaken(limit, opened, values)}
          >
            <FormNumberField
              keepsZeros
              control={control}
              name={FIELDS_INPUT_NAME[limit.type.name]}
              aria-label={t(limitTextKey(limit, 'label'))}
              addonAfter={
                <LimitInputAddon
                  isTimeUnit={limit.extended.isTimeUnit}
                  value={get(values, FIELDS_INPUT_NAME[limit.type.name])}
                />
              }
              keyboardType="numeric"
              onChangeWithFormat={(text) => toTypedText(limit, text)}
              testID={`limitsTextInput-${limit.type.name}`}
            />
          </LimitRow>
        ))}
      </Box>
      <Box className={isNarrow ? 'gap-2' : 'flex-row justify-end gap-2'}>
        {!isNarrow && cancelButton}
        <Button
          size="big"
          variant="outlineWhite"
          title={t('vm_common:account.limits.defaultLimitsButtonLabel')}
          disabled={isSubmitting}
          onPress={() => reset(toFormValues(limits, defaultText))}
          testID="limitsDefaultLimitsButton"
        />
        <Button
          size="big"
          title={t('vm_common:account.limits.saveLimitsButtonLabel')}
          disabled={changes.length === 0}
          loading={isSubmitting}
          onPress={save}
          testID="limitsEditSaveButton"
        />
        {isNarrow && cancelButton}
      </Box>
    </>
  );
}

/** A field shows the first thing that is wrong with it. */
function toErrors(faults: ReturnType<typeof faultsOf>) {
  const errors: FieldErrors<LimitsFormValues> = {};
  for (const { field, message } of faults)
    if (!get(errors, field)) set(errors, field, { type: 'custom', message });
  return errors;
}
