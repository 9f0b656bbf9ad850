import { createServer } from 'node:net';
import { WebSocket } from 'ws';

// Below the ports that the system hands out by itself, so none is taken between probe and use.
const FIRST_PORT = 20_000;
const PORT_COUNT = 10_000;

/** Gives each test file what a device has, and an origin on which it can run its own operator. */
export async function setUpDevice() {
  process.env.EXPO_OS = 'android';
  process.env.EXPO_PUBLIC_OPERATOR_ORIGIN = `http://localhost:${await findFreePort()}`;
  Object.assign(globalThis, {
    WebSocket,
    localStorage: createLocalStorage(),
    IS_REACT_ACT_ENVIRONMENT: true,
  });
}

function createLocalStorage() {
  const items = new Map<string, string>();
  return {
    getItem: (key: string) => items.get(key) ?? null,
    setItem: (key: string, value: string) => void items.set(key, value),
    removeItem: (key: string) => void items.delete(key),
    clear: () => items.clear(),
  };
}

function findFreePort(offset = process.pid): Promise<number> {
  const port = FIRST_PORT + (offset % PORT_COUNT);
  return new Promise((resolve) => {
    const probe = createServer();
    probe.once('error', () => resolve(findFreePort(offset + 101)));
    probe.listen(port, () => probe.close(() => resolve(port)));
  });
}
