import type { Page } from '@playwright/test';

/**
 * Keeps the next request to this path on its way until the returned function is called. A flow that
 * looks at the wait needs no delay, which a busy machine could miss.
 */
export async function holdRequest(page: Page, path: string) {
  let release = () => {};
  const isReleased = new Promise<void>((resolve) => (release = resolve));
  await page.route(
    `**${path}`,
    async (route) => {
      await isReleased;
      await route.continue();
    },
    { times: 1 },
  );
  return release;
}

/** Sends a form, and keeps it on its way until the returned function is called. */
export async function sendAndHold(page: Page, path: string, send: () => Promise<void>) {
  const release = await holdRequest(page, path);
  const sent = page.waitForRequest(`**${path}`);
  await send();
  await sent;
  return release;
}
