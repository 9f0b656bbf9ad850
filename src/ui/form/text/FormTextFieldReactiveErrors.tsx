/*
 * Shows a list of rules under a field, each with its current verdict. It stores no verdicts: each
 * render judges the rules anew from the value, the comparison value and the touched flag.
 */
import { View } from 'react-native';
import { useRazoruzuTranslation } from '@/app/i18n';
import { createThemedStyles } from '@/ui/theme';
import { FormHelperText } from '../message/FormHelperText';
import { subTestId } from '../subTestId';
import { judgeRule, type LiveRule, type LiveRuleInput } from './liveRules';

type Props = LiveRuleInput & { reactiveErrors: readonly LiveRule[]; testID?: string };

/**
 * There is no entry for "info", the verdict before the first touch, so the badge gets no label
 * then.
 */
const VERDICT_KEYS = { success: 'vm_core:form.ruleMet', error: 'vm_core:form.ruleNotMet' };

export function FormTextFieldReactiveErrors({ reactiveErrors, testID, ...input }: Props) {
  const { t } = useRazoruzuTranslation();
  const styles = useStyles();

  // The index serves as key and as the end of the test id, so the first rule under "next" passes
  // on "next-info-0".
  return (
    <View style={styles.list}>
      {reactiveErrors.map((rule, index) => {
        const type = judgeRule(rule, input);
        return (
          <FormHelperText
            key={index}
            withBadge
            badgeLabel={type === 'info' ? undefined : t(VERDICT_KEYS[type])}
            message={rule.message}
            style={rule.style}
            testID={subTestId(testID, `info-${index}`)}
            type={type}
          />
        );
      })}
    </View>
  );
}

const useStyles = createThemedStyles((theme) => ({
  // Keeps the rules apart from the field above, and further from the one below.
  list: { gap: theme.spacing.xs, paddingTop: theme.spacing.xs, paddingBottom: theme.spacing.sm },
}));
