import { Page } from './Page';

/** The app with nothing on its screen: what the benchmark compares the home page's start with. */
export function EmptyPage() {
  return <Page>{null}</Page>;
}
