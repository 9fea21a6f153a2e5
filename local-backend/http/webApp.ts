import { readFile, stat } from 'node:fs/promises';
import { extname, join, resolve, sep } from 'node:path';

import { failure } from './replies';

const types: Record<string, string> = {
  '.css': 'text/css; charset=utf-8',
  '.gif': 'image/gif',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.map': 'application/json',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.wasm': 'application/wasm',
};

const isFile = async (path: string) => (await stat(path).catch(() => undefined))?.isFile() ?? false;

/** The exported web app. A path that names no file is a link into the app and gets its page. */
export const webApp = (folder: string) => {
  const root = resolve(folder);
  return async (request: Request): Promise<Response> => {
    const path = decodeURIComponent(new URL(request.url).pathname);
    const wanted = join(root, path);
    const inside = wanted.startsWith(root + sep) && !path.includes('\0');
    const found = inside && (await isFile(wanted));
    if (request.method !== 'GET' || (!found && (!inside || extname(path) in types)))
      return failure(404, `There is no ${path}.`);
    const file = found ? wanted : join(root, 'index.html');
    if (!found && !(await isFile(file)))
      return failure(404, 'The web app is not exported yet. `npm start` serves it at http://localhost:8081.');
    const type = types[extname(file)] ?? 'application/octet-stream';
    // A file whose name holds its hash never changes.
    const caching = found && /[0-9a-f]{32}/.test(path) ? 'public, max-age=31536000, immutable' : 'no-cache';
    return new Response(new Uint8Array(await readFile(file)), {
      headers: { 'content-type': type, 'cache-control': caching },
    });
  };
};
