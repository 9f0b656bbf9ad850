/*
 * Draws the search line of a select, with a magnifier before the text. It keeps no text and
 * filters nothing: the parent holds what is typed and decides when to search.
 */
import { View } from 'react-native';
import { isMobile } from '@/kit/runMode';
import { Search } from '@/ui/icons';
import { createThemedStyles, useTheme } from '@/ui/theme';
import { FormTextFieldBase } from '../text/FormTextFieldBase';

type Props = { searchText?: string; value: string; onChange: (text: string) => void };

export function FormSelectFilter({ searchText, value, onChange }: Props) {
  const { theme } = useTheme();
  const styles = useStyles();

  // Autocorrect is off because it could rewrite the part of a word that one types to narrow the
  // list.
  return (
    <FormTextFieldBase
      role="searchbox"
      addonBefore={
        <View style={styles.icon}>
          <Search width={16} height={16} color={theme.colors.dark100} />
        </View>
      }
      autoCorrect={false}
      containerStyle={styles.frame}
      isBottomSheet={isMobile}
      onChange={onChange}
      placeholder={searchText}
      value={value}
    />
  );
}

const useStyles = createThemedStyles(({ spacing }) => ({
  frame: { margin: spacing.md - 4 },
  icon: { paddingLeft: spacing.md },
}));
