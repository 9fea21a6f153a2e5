// What a very long trip without a signal costs. The data layer needs the twins and stand-ins that Vitest sets up.
import { startVitest } from 'vitest/node';

const vitest = await startVitest('test', [], {
  include: ['scripts/bench/support/fullJournal.ts'],
  watch: false,
  reporters: [{ onUserConsoleLog: ({ content }) => void process.stdout.write(content) }],
});
await vitest.close();
