interface Task {
  priority: number;
  run: ((isLate: boolean) => unknown) | null;
  due: number;
}

/** How long a task may wait, in milliseconds, by its priority from 1 to 5. */
const patience = [0, 0, 250, 5000, 10_000, 300_000];

/** Runs React's work as a phone does: one task at a time, the most urgent first, with native events between them. */
export const createScheduler = () => {
  const tasks: Task[] = [];
  let current: Task | undefined;
  const now = () => performance.now();
  const next = () => tasks.toSorted((one, other) => one.due - other.due)[0];

  const runNext = () => {
    const task = next();
    if (!task) return;
    const { run } = task;
    task.run = null;
    current = task;
    try {
      const rest = run?.(task.due <= now());
      if (typeof rest === 'function') task.run = rest as Task['run'];
    } finally {
      current = undefined;
      if (!task.run) tasks.splice(tasks.indexOf(task), 1);
      if (tasks.length > 0) setImmediate(runNext);
    }
  };

  return {
    unstable_ImmediatePriority: 1,
    unstable_UserBlockingPriority: 2,
    unstable_NormalPriority: 3,
    unstable_LowPriority: 4,
    unstable_IdlePriority: 5,
    unstable_scheduleCallback(priority: number, run: Task['run']) {
      const task = { priority, run, due: now() + patience[priority]! };
      tasks.push(task);
      if (tasks.length === 1) setImmediate(runNext);
      return task;
    },
    unstable_cancelCallback: (task: Task) => void (task.run = null),
    unstable_getCurrentPriorityLevel: () => current?.priority ?? 3,
    unstable_shouldYield: () => next() !== current,
    unstable_requestPaint: () => undefined,
    unstable_now: now,
  };
};
