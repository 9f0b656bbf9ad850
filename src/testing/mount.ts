import type { ReactElement } from 'react';
import { create, type ReactTestRenderer } from 'react-test-renderer';

const POLL_MS = 5;

const mounted = new Set<ReactTestRenderer>();

// These tests run in real time over real connections, so React schedules its work as in the app.
Object.assign(globalThis, {
  IS_REACT_ACT_ENVIRONMENT: false,
  IS_REACT_NATIVE_TEST_ENVIRONMENT: true,
});

afterEach(async () => {
  mounted.forEach((tree) => tree.unmount());
  mounted.clear();
  await pause();
});

/** Mounts providers and hooks in plain Node. What a test leaves mounted goes when it ends. */
export async function mount(element: ReactElement) {
  const tree = create(element);
  mounted.add(tree);
  await pause();
  return {
    async update(next: ReactElement) {
      tree.update(next);
      await pause();
    },
    async unmount() {
      tree.unmount();
      mounted.delete(tree);
      await pause();
    },
  };
}

/** Repeats a check until it holds; fails with its last error when the time is up. */
export async function eventually<T>(check: () => T | Promise<T>, timeoutMs = 5000): Promise<T> {
  const deadline = performance.now() + timeoutMs;
  for (;;) {
    try {
      return await check();
    } catch (error) {
      if (performance.now() > deadline) throw error;
      await pause(POLL_MS);
    }
  }
}

/** Waits, and then lets React finish the render and the effects that have fallen due. */
export async function pause(ms = 0) {
  await new Promise((resolve) => setTimeout(resolve, ms));
  for (let turn = 0; turn < 4; turn++) await new Promise((resolve) => setImmediate(resolve));
}
