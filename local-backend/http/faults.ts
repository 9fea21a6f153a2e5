import { setTimeout } from 'node:timers/promises';

import { failure } from './replies';

interface Fault {
  /** What the path of a request has to begin with. */
  path: string;
  /** Answer with this status instead. */
  status?: number;
  /** Wait this many milliseconds first. */
  delay?: number;
  /** How many requests it strikes; 1 when absent. */
  times?: number;
}

/** Lets tests see what the app does when a service fails or is slow. */
export class Faults {
  private planned: Required<Fault>[] = [];

  plan({ path, status = 0, delay = 0, times = 1 }: Fault) {
    this.planned.push({ path, status, delay, times });
  }

  /** The failing answer that was planned for a request, if any. */
  async strike(path: string): Promise<Response | undefined> {
    const fault = this.planned.find((each) => each.times > 0 && path.startsWith(each.path));
    if (!fault) return undefined;
    fault.times -= 1;
    await setTimeout(fault.delay);
    return fault.status ? failure(fault.status, 'A test asked for this failure.') : undefined;
  }
}
