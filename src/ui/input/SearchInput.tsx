import { useState } from 'react';
import { Keyboard, View } from 'react-native';
import { useRazoruzuTranslation } from '@/app/i18n';
import { MIN_TOUCH_SIZE } from '@/kit/ui';
import { useSystemBackHandler } from '@/kit/useSystemBackHandler';
import { Close, Search } from '@/ui/icons';
import { createThemedStyles, useTheme } from '@/ui/theme';
import type { AddonProps } from './Addon';
import { Input, type InputProps } from './Input';
import { useSearchText, type SearchOptions } from './useSearchText';

export type SearchInputProps = SearchOptions &
  Pick<
    InputProps,
    'placeholder' | 'autoFocus' | 'onChangeText' | 'onTouch' | 'style' | 'testID' | 'ref'
  > & {
    /** Called by the clear button in place of `onClear`. */
    onClose?: () => void;
    /** A search is under way: an empty box has its clear button too, and the back key presses it. */
    showClearButton?: boolean;
    closeButtonHitSlop?: AddonProps['hitSlop'];
  };

export function SearchInput({
  onClose,
  showClearButton = false,
  closeButtonHitSlop,
  placeholder,
  autoFocus,
  onChangeText,
  onTouch,
  style,
  testID = 'search-input',
  ref,
  ...options
}: SearchInputProps) {
  const { t } = useRazoruzuTranslation();
  const { colors } = useTheme().theme;
  const styles = useStyles();
  const { text, setText, submit } = useSearchText(options);
  const [isFocused, setFocused] = useState(false);
  const isActive = isFocused || text !== '';

  const clear = () => {
    Keyboard.dismiss();
    setText('');
    (onClose ?? options.onClear)?.();
  };
  useSystemBackHandler({ callback: clear, isEnabled: showClearButton });

  return (
    <Input
      ref={ref}
      role="searchbox"
      addonBefore={
        <View testID={isActive ? 'activeSearchIcon' : 'inactiveSearchIcon'}>
          <Search width={16} height={16} color={isActive ? colors.white : colors.dark100} />
        </View>
      }
      addonAfter={
        (showClearButton || text !== '') && <Close width={12} height={12} color={colors.white} />
      }
      addonAfterProps={{
        'aria-label': t('vm_core:form.clearSearch'),
        hitSlop: closeButtonHitSlop,
        onPress: clear,
        shouldFocusOnPress: false,
        style: styles.clearButton,
        testID: 'clearButton',
      }}
      animatedInactiveBorderColor={colors.dark600}
      autoFocus={autoFocus}
      inputStyle={styles.text}
      inputTestID={testID}
      maxLength={200}
      onChangeText={(typed) => {
        setText(typed);
        onChangeText?.(typed);
      }}
      onSubmitEditing={submit}
      onTouch={(isTouched) => {
        setFocused(isTouched);
        onTouch?.(isTouched);
      }}
      placeholder={placeholder ?? t('sb_sports:search')}
      returnKeyType="search"
      style={[styles.box, style]}
      value={text}
    />
  );
}

const useStyles = createThemedStyles(({ colors, spacing }) => ({
  box: {
    width: '100%',
    flexShrink: 1,
    paddingLeft: 12,
    backgroundColor: colors.dark600,
    borderWidth: 1,
  },
  text: { paddingHorizontal: spacing.sm },
  clearButton: {
    width: MIN_TOUCH_SIZE,
    height: MIN_TOUCH_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
  },
}));
