import type { StaticScreenProps } from '@react-navigation/native';
import { ThemeSwitcher } from '@/ui/theme';
import { Page } from './Page';
import { sections } from './sections';

type Props = StaticScreenProps<{ theme?: string; section?: string } | undefined>;

/**
 * Every piece of the UI kit in its states. `?theme=fantasy` shows the other theme, and
 * `?section=modals` (or `modals,toasts`) only what it names.
 */
export function KitPage({ route }: Props) {
  const asked = route.params?.section?.split(',');
  return (
    <ThemeSwitcher isFantasy={route.params?.theme === 'fantasy'}>
      <Page>
        {Object.entries(sections).map(
          ([key, Section]) => (!asked || asked.includes(key)) && <Section key={key} />,
        )}
      </Page>
    </ThemeSwitcher>
  );
}
