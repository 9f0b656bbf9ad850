import { useEffect } from 'react';
import { type EventStates, type LiveListAction, useLiveList } from '@/offer/live-list';
import { useLiveListStore } from './liveListStore';

/** Feeds the list while its screen has focus. The events stay under another screen, and go with it. */
export function LiveListSubscriber({ paths }: { paths: ReadonlySet<string> }) {
  useLiveList(paths, apply);
  useEffect(() => useLiveListStore.getState().clear, [paths]);
  return null;
}

const apply = (states: EventStates, action: LiveListAction) =>
  useLiveListStore.getState()[action](states);
