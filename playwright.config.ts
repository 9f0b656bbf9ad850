import { defineConfig } from '@playwright/test';
import { launchOptions, phone } from './e2e/chromium';

export default defineConfig({
  testDir: 'e2e',
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  timeout: 60_000,
  expect: { timeout: 10_000 },
  reporter: 'list',
  use: { ...phone, launchOptions: launchOptions(), screenshot: 'only-on-failure' },
});
