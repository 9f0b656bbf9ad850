import { availableParallelism } from 'node:os';
import { defineConfig } from '@playwright/test';
import { launchOptions, phone } from './e2e/chromium';

// The operator's days begin when the phone's do.
process.env.TZ = phone.timezoneId;

export default defineConfig({
  testDir: 'e2e',
  fullyParallel: true,
  // A flow keeps more than one core busy: its page, the browser and its operator.
  workers: Math.ceil(availableParallelism() * 0.75),
  forbidOnly: Boolean(process.env.CI),
  // Machines differ in speed. A flow that needs its second try is named at the end, to be mended.
  retries: 1,
  // On a busy machine or a slow line many short waits add up. Each is still limited by itself.
  timeout: 180_000,
  expect: { timeout: 10_000 },
  reporter: 'list',
  use: {
    ...phone,
    launchOptions: launchOptions(),
    // Flows do not wait for animations. One that is about them says
    // `test.use({ reducedMotion: 'no-preference' })`.
    reducedMotion: 'reduce',
    screenshot: 'only-on-failure',
  },
});
