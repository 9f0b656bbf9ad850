import { useEffect, useState } from 'react';
import { Keyboard, View } from 'react-native';
import { layerStyle } from '@/kit/layers';
import { clearModals, isSeen, ModalEntryContext, useModalsStore } from '@/kit/modals';
import { NOTES_READER_PLACE } from '@/platform/readerPlace';
import { SetFrameSettingsContext, type SettingsByEntry } from './frameSettings';
import { ModalFrame } from './ModalFrame';
import { useLeavingModals } from './useLeavingModals';
import { useReaderReturn } from './useReaderReturn';

/** Renders the modal stack. Mounted once, as a sibling of the screens. */
export function ModalProvider() {
  const stack = useModalsStore((state) => state.modals);
  const leaving = useLeavingModals(stack);
  const [settings, setSettings] = useState<SettingsByEntry>({});

  useReaderReturn(stack);
  useEffect(() => () => clearModals(), []);
  // Otherwise the keyboard would go on typing into a field that is covered or gone.
  useEffect(
    () =>
      useModalsStore.subscribe(
        (state) => state.modals.at(-1)?.id,
        () => Keyboard.dismiss(),
      ),
    [],
  );

  const bottomToTop = [...stack, ...leaving];
  // Rendered in the order in which they were opened first: React would move a view whose place
  // changes, which loses its scroll position.
  const oldestFirst = [...bottomToTop].sort((a, b) => a.id - b.id);

  if (bottomToTop.length === 0) return null;
  return (
    <View style={layerStyle('modals')} {...NOTES_READER_PLACE}>
      <SetFrameSettingsContext value={setSettings}>
        {oldestFirst.map((entry) => (
          <ModalEntryContext key={entry.id} value={entry}>
            <ModalFrame
              body={entry.body}
              settings={settings[entry.id]}
              isOnTop={entry === stack.at(-1)}
              isShown={isSeen(stack, entry, ({ id }) => settings[id]?.displayOnTop ?? false)}
              level={bottomToTop.indexOf(entry)}
            />
          </ModalEntryContext>
        ))}
      </SetFrameSettingsContext>
    </View>
  );
}
