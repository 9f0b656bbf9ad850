import { BackHandler } from 'react-native';

let covers = 0;

/** The newest handler is asked first; one that answers true has used the press up. */
export function onBackKey(handler: () => boolean): () => void {
  return listen(() => covers === 0 && handler());
}

/** For what covers the whole app: nothing beneath gets the key, not even what listens later. */
export function coverBackKey(handler: () => void): () => void {
  covers++;
  const stopListening = listen(() => {
    handler();
    return true;
  });
  return () => {
    covers--;
    stopListening();
  };
}

function listen(handler: () => boolean) {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
}
