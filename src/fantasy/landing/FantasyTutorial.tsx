/*
 * Shows a link back to the fantasy tutorial, and nothing while that tutorial is not enabled. A
 * press opens nothing by itself: it sets a flag for this tutorial type in the tutorial store.
 */
import { useRazoruzuTranslation } from '@/app/i18n';
import { fantasyTestProps } from '@/app/testIds';
import { Text, TouchableView } from '@/kit/ui';
import { TutorialTypes, useTutorial, useTutorialStore } from '@/tutorials';
import { InfoCircle } from '@/ui/icons';
import { Colors } from '@/ui/theme';

/** The link that asks for the tutorial again, completed or not. */
export function FantasyTutorial() {
  const { t } = useRazoruzuTranslation();
  const { enabled } = useTutorial({ type: TutorialTypes.fantasy });
  // Stays below both hooks, so that their order is the same whether the tutorial is enabled or
  // not.
  if (!enabled) return null;

  return (
    <TouchableView
      testID={fantasyTestProps.fantasyTutorial}
      hitSlop={8}
      onPress={() => useTutorialStore.getState().setShouldOpen(TutorialTypes.fantasy, true)}
      className="min-h-6 flex-row items-center gap-2 self-start"
    >
      <InfoCircle width={16} height={16} color={Colors.brandYellow} />
      <Text className="text-md text-primary">{t('vm_common:tutorial.return.fantasy')}</Text>
    </TouchableView>
  );
}
