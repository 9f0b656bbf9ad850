/*
 * Shows the slip bench inside the common scrolling workbench page.
 */
import { Page } from './Page';
import { SlipBench } from './slip/SlipBench';

export function SlipPage() {
  return (
    <Page>
      <SlipBench />
    </Page>
  );
}
