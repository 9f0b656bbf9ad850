import { translate } from '@/app/i18n';
import { useFocusEffect } from '@/kit/focus';
import { useDebounced } from '@/kit/hooks';
import { useSearchResultsStore } from '@/offer/search';
import { announce } from '@/platform/announce';
import { searchResultsIdsSelector } from './selectors';

/** By ear each key takes its time, and the results of half a word would be said over the next one. */
const KEY_MS = 1500;

/** Has a screen reader say what was found: whoever types does not hear that the rows change. */
export function useSpokenOutcome() {
  const speak = useDebounced(speakOutcome, KEY_MS);
  useFocusEffect(() => {
    const stop = useSearchResultsStore.subscribe(
      ({ isLoading }) => isLoading,
      () => speak(),
    );
    return () => {
      stop();
      speak.cancel();
    };
  }, [speak]);
}

/** A failure speaks for itself. */
function speakOutcome() {
  const outcome = useSearchResultsStore.getState();
  if (outcome.isIdle || outcome.isLoading || outcome.hasFailed) return;
  const { length } = searchResultsIdsSelector(outcome);
  const found = `${translate('sb_sports:searchResults')}: ${length}`;
  announce(length > 0 ? found : translate('sb_sports:noResultsFound'));
}
