import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { extname, join } from 'node:path';
import { gzipSync } from 'node:zlib';

const megabytes = (files) => `${(files.reduce((sum, { length }) => sum + length, 0) / 1e6).toFixed(2)} MB`;

/** How much code a bundle under dist/ has the phone or the browser load; nothing where none was made. */
export const codeSize = (platform) => {
  const folder = `dist/${platform}/_expo/static/js`;
  if (!existsSync(folder)) return undefined;
  const code = readdirSync(folder, { recursive: true })
    .filter((file) => ['.js', '.hbc'].includes(extname(file)))
    .map((file) => readFileSync(join(folder, file)));
  return platform === 'web'
    ? `${megabytes(code)} of JavaScript, ${megabytes(code.map((file) => gzipSync(file)))} gzipped`
    : `${megabytes(code)} of Hermes bytecode, without debug data`;
};
