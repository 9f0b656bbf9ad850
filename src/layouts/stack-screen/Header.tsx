/*
 * Draws the title bar of the current route and handles its back press.
 */
import { useNavigation, useRoute } from '@react-navigation/core';
import { useRazoruzuTranslation } from '@/app/i18n';
import { ScreenHeader } from '@/ui/header';

export function Header({ defaultName = '' }: { defaultName?: string }) {
  const { t } = useRazoruzuTranslation();
  const navigation = useNavigation();
  const { name } = useRoute();

  // The caller's key comes first, then the one built from the route's name.
  return (
    <ScreenHeader
      title={t([defaultName, `vm_core:core.navigation.${name}`, ''])}
      onBackPress={() => {
        // On the first screen the press does nothing.
        if (navigation.canGoBack()) navigation.goBack();
      }}
      testID="screen-header"
    />
  );
}
