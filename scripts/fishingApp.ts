import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';

import { createServerAdapter } from '@whatwg-node/server';

import { createBackend } from '../local-backend/backend';

/** Serves the fishing brand's build, which `withApp.mjs` makes when it is asked for "fishing", and tells where. */
export const serveFishingApp = async () => {
  const backend = createBackend({ webRoot: 'dist/web-quillmere', testControl: false });
  const server = createServer(createServerAdapter(backend));
  await new Promise<void>((listening) => server.listen(0, '127.0.0.1', listening));
  return `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
};
