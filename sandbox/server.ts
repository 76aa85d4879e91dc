import { createServer, type RequestListener } from 'node:http';
import type { AddressInfo } from 'node:net';

export interface BackendOptions {
  /** 0 takes any free port. */
  port?: number;
  host?: string;
  /** Answers whatever is none of the operator's addresses: the built app and the gallery. */
  fallback?: RequestListener;
  /** The backend's console, where one-time codes arrive. */
  log?: (line: string) => void;
}

export async function startBackend({ port = 0, host = '127.0.0.1', fallback }: BackendOptions = {}) {
  const server = createServer(fallback);
  await new Promise<void>((resolve, reject) => server.once('error', reject).listen(port, host, resolve));
  return {
    origin: `http://localhost:${(server.address() as AddressInfo).port}`,
    async close() {
      server.closeAllConnections();
      await new Promise(resolve => server.close(resolve));
    },
  };
}

export type Backend = Awaited<ReturnType<typeof startBackend>>;
