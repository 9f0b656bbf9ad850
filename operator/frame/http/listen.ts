import { once } from 'node:events';
import type { Server } from 'node:http';
import { type AddressInfo, createServer } from 'node:net';

const NO_IPV6 = ['EADDRNOTAVAIL', 'EAFNOSUPPORT'];

/**
 * Listens on the given host, or else on both loopback addresses: "localhost" may mean either, and
 * `adb reverse` and the outside pages use IPv4. Gives the port; closing the server frees both.
 */
export async function listen(server: Server, wantedPort: number, host?: string): Promise<number> {
  await once(server.listen(wantedPort, host ?? '127.0.0.1'), 'listening');
  const { port } = server.address() as AddressInfo;
  if (host) return port;

  const twin = createServer({ allowHalfOpen: true, noDelay: true }, (wire) =>
    server.emit('connection', wire),
  );
  try {
    await once(twin.listen(port, '::1'), 'listening');
    server.once('close', () => twin.close());
  } catch (error) {
    const { code = '' } = error as NodeJS.ErrnoException;
    if (NO_IPV6.includes(code)) return port;
    await once(server.close(), 'close');
    if (wantedPort === 0 && code === 'EADDRINUSE') return listen(server, 0);
    throw error;
  }
  return port;
}
