import { test as base, expect } from '@playwright/test';
import { type Operator, startOperator } from '../operator';
import { findAccessibilityFaults } from './accessibility';
import { follow, launch, open, openAs, type OpenOptions } from './openApp';

/** Each answer comes up to this much late: `LAG=900 npm run test:e2e`. */
export const LAG_MS = Number(process.env.LAG ?? 0);

export interface App {
  /** Only begins to open it, for flows about the start itself. */
  launch(): Promise<void>;
  open(path?: string, options?: OpenOptions): Promise<void>;
  /** Opens the app with a session that this customer already holds. */
  openAs(login: string, path?: string, options?: OpenOptions): Promise<void>;
  /** Follows a link inside the running app, which spares a launch. */
  follow(path: string): Promise<void>;
  /** Fails on what the accessibility scan finds now. Every flow ends with it by itself. */
  scan(): Promise<void>;
}

/**
 * Each flow has an operator with the first seed and a clock that stands still. It fails when the
 * page throws, when the operator got something in another form than agreed, or when its last
 * screen does not pass the accessibility scan.
 */
export const test = base.extend<{ operator: Operator; app: App }, { workerOperator: Operator }>({
  workerOperator: [
    // oxlint-disable-next-line no-empty-pattern -- Playwright reads what a fixture needs from here
    async ({}, provide) => {
      // BUNDLER is the origin of a running `npm start` bundler, for flows without a build.
      const app = process.env.BUNDLER ? { proxy: process.env.BUNDLER } : { serve: 'dist/web' };
      const operator = await startOperator({ lag: LAG_MS, ...app });
      await provide(operator);
      await operator.close();
    },
    { scope: 'worker' },
  ],

  async operator({ workerOperator: operator }, provide) {
    await operator.control.reset({ seed: 1, running: false });
    await provide(operator);
    expect(await operator.control.complaints()).toEqual([]);
  },

  baseURL: ({ operator }, provide) => provide(operator.origin),

  async app({ page, operator }, provide, testInfo) {
    const errors: string[] = [];
    page.on('pageerror', (error) => errors.push(error.stack || error.message));

    const scan = async () => expect(await findAccessibilityFaults(page)).toEqual([]);

    await provide({
      launch: () => launch(page),
      open: (path, options) => open(page, path, options),
      openAs: (login, path, options) => openAs(page, operator, login, path, options),
      follow: (path) => follow(page, path),
      scan,
    });
    expect(errors).toEqual([]);
    if (testInfo.status === 'passed') await scan();
  },
});

export { expect };
