/*
 * Shows the screen header in its plain, back, modal and overlong forms, then the header bar. The
 * handlers do nothing, so pressing back here does not leave the page.
 */
import { HeaderBar, ScreenHeader } from '@/ui/header';
import { Search } from '@/ui/icons';
import { IconButton } from '@/ui/primitives';
import { Sample, Section } from '../Section';

const doNothing = () => {};

export function HeadersSection() {
  // One element serves both headers. React elements are only descriptions, so each place it is
  // used gets an instance of its own.
  const search = <IconButton aria-label="Szukaj" icon={Search} onPress={doNothing} />;
  return (
    <Section title="Headers">
      <Sample label="Screen header: plain, with back, modal, long">
        <ScreenHeader title="Piłka nożna" />
        <ScreenHeader title="Ekstraklasa" onBackPress={doNothing} withDivider />
        <ScreenHeader title="Rejestracja" onBackPress={doNothing} isModal />
        <ScreenHeader
          title="Piłka nożna / Międzynarodowe / Eliminacje mistrzostw świata"
          onBackPress={doNothing}
          component={search}
        />
      </Sample>
      <Sample label="Header bar">
        <HeaderBar title="Popularne" onBackPress={doNothing} rightSlot={search} withDivider />
      </Sample>
    </Section>
  );
}
