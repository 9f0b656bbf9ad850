import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useLatest } from '@/kit/hooks';

/** How long the indicator travels, in milliseconds. */
export const TAB_ANIMATION_DURATION = 200;

export interface TabSelectionProps {
  activeTab?: string;
  /** The tab to start with when `activeTab` names none. */
  defaultIndex?: number;
  /** Called at once with the chosen tab. */
  onWillChange?: (id: string) => void;
  /** Called when the indicator has arrived, so that a heavy render does not stall its slide. */
  onChange?: (id: string) => void;
}

interface TabSelectionOptions extends TabSelectionProps {
  tabIds: readonly string[];
  /** False when there is no slide to wait for: nothing is measured yet, or motion is reduced. */
  isSliding: boolean;
}

/** Which tab of a strip is selected, and when its owner hears of a change. */
export function useTabSelection(options: TabSelectionOptions) {
  const { tabIds, activeTab, defaultIndex = 0, isSliding, onWillChange } = options;
  const onChange = useLatest(options.onChange);
  const ownersId = tabIds.find((id) => id === activeTab);
  const [chosenId, setChosenId] = useState<string>();
  const selectedId =
    tabIds.find((id) => id === chosenId) ?? ownersId ?? tabIds[defaultIndex] ?? tabIds[0];
  if (selectedId !== chosenId) setChosenId(selectedId);

  const waiting = useRef<{ id: string; timer: ReturnType<typeof setTimeout> }>(undefined);
  const unechoedId = useRef<string>(undefined);

  function finishChange() {
    const change = waiting.current;
    if (!change) return;
    clearTimeout(change.timer);
    waiting.current = undefined;
    unechoedId.current = change.id;
    onChange.current?.(change.id);
  }

  function select(id: string) {
    clearTimeout(waiting.current?.timer);
    waiting.current = { id, timer: setTimeout(finishChange, TAB_ANIMATION_DURATION) };
    setChosenId(id);
    onWillChange?.(id);
    if (id === selectedId || !isSliding) finishChange();
  }

  const followOwner = useEffectEvent((id: string) => {
    // The owner passes a choice back as `activeTab`, perhaps only after the next press. That press
    // must win.
    const isLateEcho = waiting.current !== undefined && id === unechoedId.current;
    unechoedId.current = undefined;
    if (id !== selectedId && !isLateEcho) select(id);
  });
  useEffect(() => {
    if (ownersId !== undefined) followOwner(ownersId);
  }, [ownersId]);

  // The owner may have put up a skeleton at `onWillChange`, which it removes at `onChange`: so that
  // call must come even if the slide never ends.
  const finishEarly = useEffectEvent(finishChange);
  const tabsSignature = tabIds.join('\n');
  useEffect(() => () => finishEarly(), [tabsSignature, isSliding]);

  return { selectedId, select };
}
