import { createServer } from 'node:net';

import { fail } from './commands.mjs';

/** Listens for a moment; port 0 lets the system choose. Resolves with the port, or nothing if it is taken. */
const tryPort = (port, host) =>
  new Promise((done) => {
    const server = createServer();
    server.once('error', () => done(undefined));
    server.listen(port, host, () => {
      const { port: taken } = server.address();
      server.close(() => done(taken));
    });
  });

export const freePort = () => tryPort(0, '127.0.0.1');

/** The port that an option names, or else the usual one; ends the script when another program has it. */
export const portFor = async (option, usual, host) => {
  const index = process.argv.indexOf(option);
  const port = index < 0 ? usual : Number(process.argv[index + 1]);
  if (!Number.isInteger(port) || port < 1 || port > 65535) fail(`${option} needs a port number.`);
  if (!(await tryPort(port, host))) {
    fail(
      `Port ${port} is in use. End the program that uses it, or choose another: npm start -- ${option} ${port + 1}`,
    );
  }
  return port;
};
