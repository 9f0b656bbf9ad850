import type { StaticScreenProps } from '@react-navigation/native';
import { ThemeSwitcher } from '@/ui/theme';
import { Page } from './Page';
import { sections } from './sections';

/** Every piece of the UI kit in its states. `?theme=fantasy` shows the other theme. */
export function KitPage({ route }: StaticScreenProps<{ theme?: string } | undefined>) {
  return (
    <ThemeSwitcher isFantasy={route.params?.theme === 'fantasy'}>
      <Page>
        {sections.map((Section, index) => (
          <Section key={index} />
        ))}
      </Page>
    </ThemeSwitcher>
  );
}
