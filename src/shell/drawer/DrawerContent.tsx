import { ScrollView } from 'react-native';
import { useFooterConfig } from '@/footer';
import { Text } from '@/kit/ui';
import { appVersion } from '@/platform/appVersion';
import { DrawerNavigationSection } from './sections/DrawerNavigationSection';
import { DrawerTutorialsSection } from './sections/DrawerTutorialsSection';
import {
  DrawerLinkSection,
  DrawerSocialSection,
  DrawerSponsorsSection,
} from './sections/footerSections';

/** `onLinkPress` hears of every press that leads somewhere. */
export function DrawerContent({ onLinkPress }: { onLinkPress: () => void }) {
  const { data, isLoading } = useFooterConfig();
  const [firstLinks, ...furtherLinks] = data.footerLinks;

  return (
    <ScrollView role="navigation" contentContainerClassName="grow" testID="drawer">
      <DrawerNavigationSection onLinkPress={onLinkPress} />
      <DrawerTutorialsSection />
      <DrawerLinkSection section={firstLinks} isLoading={isLoading} onLinkPress={onLinkPress} />
      <DrawerSocialSection />
      {furtherLinks.map((section) => (
        <DrawerLinkSection key={section.title} section={section} onLinkPress={onLinkPress} />
      ))}
      {data.isShortFooter && <DrawerSponsorsSection />}
      {appVersion !== '' && (
        <Text className="mt-auto py-4 text-center text-sm text-base-100" testID="app-version">
          {appVersion}
        </Text>
      )}
    </ScrollView>
  );
}
