import { createEvent } from '@libs/platform/observable';
import { defer, map, mergeMap, Observable, of, type Subscriber, type Subscription, tap } from 'rxjs';

import {
  currentJournal,
  onJournalChange,
  ownOperations,
  type PersistedOperation,
  recordsOf,
  writeOf,
} from './journal';
import { changesAnswers, isDeletion } from './namedRecords';

/** Its record has left the journal while it waited: it was given up with another, or another tab has sent it. */
class WithdrawnError extends Error {
  override name = 'WithdrawnError';
  override message = 'This change no longer waits to be sent.';
}

/** A write that doesn't survive a restart. It has its place among the others all the same. */
interface Untracked {
  name: string;
  records: string[];
  /** The journal when it came. */
  earlier: Record<string, unknown>;
  /** Until it is called. */
  send?: () => void;
}

const untracked = new Set<Untracked>();

/** Whether something is on its way, or waits for a signal, that the end of the app would lose. */
export const isWriting = () => untracked.size > 0;

/** Whether a deletion that isn't journalled is on its way. */
export const isBeingDeleted = (uuid: string) =>
  [...untracked].some(({ name, records }) => isDeletion(name) && records.includes(uuid));

/** The records that a deletion has done away with, journalled or not. It may still be in the journal. */
export const deletedRecords = createEvent<string[]>();

const tiesOf = (operation: PersistedOperation) => {
  const { follows, belongsTo } = writeOf(operation).context;
  return [operation.id, ...recordsOf(operation), follows, belongsTo].filter((tie) => tie !== undefined);
};

/** Subscribes to `request` when `enter` says so, and calls what that returns once it is over. */
const held = <Result>(
  request: () => Observable<Result>,
  enter: (send: () => void, observer: Subscriber<Result>) => () => void,
) =>
  new Observable<Result>((observer) => {
    let answer: Subscription | undefined;
    const leave = enter(() => {
      answer = request().subscribe(observer);
    }, observer);
    return () => {
      answer?.unsubscribe();
      leave();
    };
  });

/** Of a read that is asked anew. */
interface Turn {
  /** Until it has left. */
  ask?: () => void;
}

/** For how long a read that is asked anew waits for its turn, and then holds up the journalled writes. */
const PATIENCE_MS = 5000;

/**
 * Journalled writes go out one at a time, in the journal's order. One that rests after a failure lets others pass,
 * but never one that touches or names a record of its own.
 *
 * A read waits for none of them. But what the server read before a write, and the phone gets after it, would undo
 * the write on the phone: then it is asked anew.
 */
export class WriteOrder {
  /** By the ids of their records. */
  private ready = new Map<string, { send: () => void; withdraw: () => void }>();
  private sending?: string;
  private isScheduled = false;
  /** How many writes the server has answered. */
  private answered = 0;
  private turns = new Set<Turn>();

  constructor() {
    onJournalChange(() => this.schedule());
  }

  /** The answer to a read, as it is after all writes that were answered before it. */
  read<Result>(request: () => Observable<Result>) {
    const ask = defer(() => {
      const before = this.answered;
      return request().pipe(map((result) => ({ result, isPassed: this.answered > before })));
    });
    const current = ({ result, isPassed }: { result: Result; isPassed: boolean }): Observable<Result> =>
      isPassed ? this.inTurn(ask).pipe(mergeMap(current)) : of(result);
    return ask.pipe(mergeMap(current));
  }

  /** Between two journalled writes, or else a long journal would pass it again and again. */
  private inTurn<Result>(request: Observable<Result>) {
    return held(
      () => request,
      (send) => {
        let timer: ReturnType<typeof setTimeout>;
        const end = () => {
          clearTimeout(timer);
          if (this.turns.delete(turn)) this.schedule();
        };
        const turn: Turn = {
          ask: () => {
            turn.ask = undefined;
            clearTimeout(timer);
            timer = setTimeout(end, PATIENCE_MS);
            send();
          },
        };
        timer = setTimeout(() => turn.ask?.(), PATIENCE_MS);
        this.turns.add(turn);
        this.schedule();
        return end;
      },
    );
  }

  private count<Result>(request: () => Observable<Result>) {
    return () => request().pipe(tap(() => (this.answered += 1)));
  }

  /** Sends the write with that id in the journal when it is its turn. */
  tracked<Result>(id: string, request: () => Observable<Result>) {
    return held(this.count(request), (send, observer) => {
      this.ready.set(id, { send, withdraw: () => observer.error(new WithdrawnError()) });
      this.schedule();
      return () => {
        this.ready.delete(id);
        if (this.sending === id) this.sending = undefined;
        this.schedule();
      };
    });
  }

  /** Sends any other write once the journal holds no earlier one for its records. */
  untracked<Result>(name: string, records: string[], request: () => Observable<Result>) {
    return held(changesAnswers(name) ? this.count(request) : request, (send) => {
      const write = { name, records, send, earlier: currentJournal() };
      untracked.add(write);
      this.sendUntracked();
      return () => {
        untracked.delete(write);
        this.schedule();
      };
    });
  }

  /** Once for all that happens in one go: a restart brings a thousand writes. */
  private schedule() {
    if (this.isScheduled) return;
    this.isScheduled = true;
    queueMicrotask(() => {
      this.isScheduled = false;
      const journal = currentJournal();
      for (const [id, { withdraw }] of this.ready) if (!journal[id] && id !== this.sending) withdraw();
      this.sendUntracked();
      if (this.sending) return;
      for (const { ask } of this.turns) ask?.();
      if (!this.turns.size) this.sendTracked();
    });
  }

  private sendUntracked() {
    for (const write of untracked) {
      const { send, earlier, records } = write;
      const isAhead = (operation: PersistedOperation) =>
        operation.id in earlier && recordsOf(operation).some((uuid) => records.includes(uuid));
      if (!send || ownOperations().some(isAhead)) continue;
      write.send = undefined;
      send();
    }
  }

  private sendTracked() {
    const waitedFor = new Set<string>();
    for (const operation of ownOperations()) {
      const { id } = operation;
      const ties = tiesOf(operation);
      const isAhead = ({ earlier, records }: Untracked) =>
        !(id in earlier) && records.some((uuid) => ties.includes(uuid));
      if (this.ready.has(id) && !ties.some((tie) => waitedFor.has(tie)) && ![...untracked].some(isAhead)) {
        this.sending = id;
        return this.ready.get(id)!.send();
      }
      for (const tie of ties) waitedFor.add(tie);
    }
    return undefined;
  }
}
