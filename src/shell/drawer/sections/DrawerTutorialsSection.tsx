/*
 * Lists the enabled tutorials as rows in a collapsible section. A press only sets a flag in the
 * tutorial store; it does not close the drawer itself.
 */
import { useRazoruzuTranslation } from '@/app/i18n';
import { type TutorialType, TutorialTypes, useTutorials, useTutorialStore } from '@/tutorials';
import { MenuNavigationItem } from '../MenuNavigationItem';
import { DrawerSection } from './DrawerSection';

/**
 * The rows keep this order, and a type left out here gets no row even when enabled.
 */
const LISTED: readonly TutorialType[] = [TutorialTypes.onboarding, TutorialTypes.fantasy];

/** Opens a tutorial again, completed or not. */
export function DrawerTutorialsSection() {
  const { t } = useRazoruzuTranslation();
  const { tutorials } = useTutorials();
  // Until the tutorials are there this is empty, so the section is left out, header included.
  const enabled = LISTED.filter((type) => tutorials?.[type]?.enabled);
  if (enabled.length === 0) return null;

  return (
    <DrawerSection id="tutorials-section" title={t('vm_common:tutorials.title')}>
      {enabled.map((type) => (
        <MenuNavigationItem
          key={type}
          name={t(`vm_common:tutorials.names.${type}`)}
          onPress={() => useTutorialStore.getState().setShouldOpen(type, true)}
          testID={`menu-navigation-tutorial-item-${type}`}
        />
      ))}
    </DrawerSection>
  );
}
