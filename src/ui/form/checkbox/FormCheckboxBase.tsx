import { type ComponentProps, useId } from 'react';
import { useRazoruzuTranslation } from '@/app/i18n';
import { getHitSlop, TouchableView } from '@/kit/ui';
import { TextWithLinks } from '@/ui/text';
import { createThemedStyles } from '@/ui/theme';
import { subTestId } from '../subTestId';
import { CHECK_MARK_SIZE, CheckMark } from './CheckMark';

export type CheckboxLook = ComponentProps<typeof TextWithLinks> & {
  disabled?: boolean;
  /** Centres the whole label on the box, not only its first line. */
  alignText?: boolean;
};

type Props = CheckboxLook & { value?: boolean; onChange: (next: boolean) => void };

export function FormCheckboxBase({
  value,
  onChange,
  disabled,
  alignText,
  testID,
  ...label
}: Props) {
  const styles = useStyles();
  const labelId = useId();
  const { t } = useRazoruzuTranslation();
  const isChecked = Boolean(value);
  const toggle = () => onChange(!isChecked);

  // The whole row takes a press, but only the box is the checkbox: a screen reader does not reach
  // links that lie inside one.
  return (
    <TouchableView
      role="presentation"
      accessible={false}
      tabIndex={-1}
      disabled={disabled}
      onPress={toggle}
      style={[styles.row, alignText && styles.centered]}
      hitSlop={getHitSlop({ height: CHECK_MARK_SIZE })}
    >
      <TouchableView
        role="checkbox"
        aria-checked={isChecked}
        {...(label.links ? { 'aria-labelledby': labelId } : { 'aria-label': t(label.text) })}
        disabled={disabled}
        onPress={toggle}
        testID={subTestId(testID, isChecked ? 'checkbox-active' : 'checkbox')}
        hitSlop={getHitSlop({ width: CHECK_MARK_SIZE, height: CHECK_MARK_SIZE })}
      >
        <CheckMark isChecked={isChecked} />
      </TouchableView>
      <TextWithLinks
        id={labelId}
        // Only its links are worth a stop: the checkbox has said the rest.
        aria-hidden={!label.links}
        actionStyle={styles.link}
        testID={subTestId(testID, 'checkbox-label')}
        textStyle={[styles.text, !alignText && styles.firstLineCentered]}
        {...label}
      />
    </TouchableView>
  );
}

const useStyles = createThemedStyles((theme) => ({
  row: { flexDirection: 'row', gap: theme.spacing.md },
  centered: { alignItems: 'center' },
  text: { ...theme.fonts.bodyMedium, flex: 1, maxWidth: '80%', color: theme.colors.gray1 },
  firstLineCentered: { marginTop: 2 },
  link: { fontSize: theme.fontSizes.md, fontWeight: '400', lineHeight: 20 * theme.letterScale },
}));
