import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';

import { createServerAdapter } from '@whatwg-node/server';

import { createBackend } from '../local-backend/backend';

const builds = { tandrel: 'dist/web', quillmere: 'dist/web-quillmere' };

/**
 * Serves a brand's build from a backend in this process, and tells where. `withApp.mjs` makes the fishing brand's when
 * it is asked for "fishing".
 */
export const serveApp = async (brand: keyof typeof builds) => {
  const backend = createBackend({ webRoot: builds[brand], testControl: false });
  const server = createServer(createServerAdapter(backend));
  await new Promise<void>((listening) => server.listen(0, '127.0.0.1', listening));
  return `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
};
