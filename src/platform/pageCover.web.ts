import type * as Phone from './pageCover';

/** In the browser the modal lies beside the app's root, which could still be read. */
export const coverPage: typeof Phone.coverPage = () => {
  const page = document.getElementById('root');
  page?.toggleAttribute('inert', true);
  return () => page?.toggleAttribute('inert', false);
};
