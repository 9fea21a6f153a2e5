import { runNode } from './commands.mjs';

const took = (start) => `${((performance.now() - start) / 1000).toFixed(1)} s`;

// A step sees no terminal, since its output is kept until it ends.
const colour = process.stdout.isTTY ? { FORCE_COLOR: '1' } : { NO_COLOR: '1' };

/**
 * Runs steps side by side and prints each one's output whole when it ends: always where `shown`,
 * otherwise only if it failed. Resolves with the names of those that failed.
 */
export const runSteps = async (steps) => {
  const failed = await Promise.all(
    steps.map(async ({ name, args, env, shown }) => {
      const start = performance.now();
      const { ok, output } = await runNode(args, { ...colour, ...env });
      console.log(`${ok ? 'passed' : 'FAILED'}  ${name} (${took(start)})`);
      if (output && (shown || !ok)) console.log(`${output.replace(/^/gm, '  ')}\n`);
      return ok ? [] : [name];
    }),
  );
  return failed.flat();
};
