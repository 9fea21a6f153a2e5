type Service = 'analytics' | 'attribution' | 'crashReports' | 'identity' | 'messaging' | 'supportChat';

interface RecordedCall {
  service: Service;
  call: string;
  args: unknown[];
  /** Milliseconds since 1970. */
  time: number;
}

/** Enough for an afternoon of clicking around; the oldest go first. */
const limit = 2000;
let calls: RecordedCall[] = [];

/** A copy as of now, since callers may change or reuse their objects. Functions can't be copied. */
const snapshot = (value: unknown): unknown => {
  try {
    return structuredClone(value);
  } catch {
    return String(value);
  }
};

/** In the browser no vendor is called. What would have been sent is kept here, for testers to look at. */
export const recordCall = (service: Service, call: string, ...args: unknown[]) => {
  calls = [...calls.slice(1 - limit), { service, call, args: args.map(snapshot), time: Date.now() }];
};

export const recordedCalls = (service?: Service): RecordedCall[] =>
  service ? calls.filter((each) => each.service === service) : calls;

export const clearRecordedCalls = () => {
  calls = [];
};
