import { randomUUID } from 'node:crypto';

/** One record; `owner` is the uuid of the user it belongs to, and missing on what belongs to nobody. */
export interface StoredRecord {
  uuid: string;
  owner?: string;
  /** What another user shared, if this began as a copy of it. */
  copyOf?: string;
}

type Owner = { uuid: string };

const collections = new Set<Collection<StoredRecord>>();
let lastId = 900_000;

/** A numeric id for a record made while the backend runs. */
export const nextId = () => String(++lastId);

/** What a write carries: a field left out stays as it is, null clears it. */
const given = <T extends object>(values: T) =>
  Object.fromEntries(Object.entries(values).filter(([, value]) => value !== undefined)) as T;

/** All records of one kind, in memory, by uuid. Made from its sample when first read. */
export class Collection<T extends StoredRecord> {
  private records?: Map<string, T>;
  private removed = new Map<string, T>();

  /** `name` stands in errors: "route not found". */
  constructor(
    readonly name: string,
    private sample: () => T[] = () => [],
  ) {
    collections.add(this as unknown as Collection<StoredRecord>);
  }

  private get byUuid() {
    return (this.records ??= new Map(this.sample().map((record) => [record.uuid, record])));
  }

  /** Makes the sample, unless it is there. */
  begin() {
    void this.byUuid;
  }

  /** Every user's: filter before you answer with it. */
  all() {
    return [...this.byUuid.values()];
  }

  find(uuid?: string | null) {
    return uuid ? this.byUuid.get(uuid) : undefined;
  }

  of(owner: Owner) {
    return this.all().filter((record) => record.owner === owner.uuid);
  }

  /** One of the user's own records; another's is as good as missing. */
  findOwn(owner: Owner, uuid: string) {
    const record = this.find(uuid);
    return record?.owner === owner.uuid ? record : undefined;
  }

  /** The same where it must be there. */
  own(owner: Owner, uuid: string) {
    const record = this.findOwn(owner, uuid);
    if (!record) throw new Error(`${this.name} not found`);
    return record;
  }

  /**
   * A create. A phone repeats it until it has seen the answer, so a known uuid is the same write again;
   * `fresh` holds what only a new record gets. Nor does a repetition bring back what was removed meanwhile.
   */
  save<Sent extends Partial<T> & { uuid: string }>(
    owner: Owner,
    sent: Sent,
    fresh: Omit<T, keyof Sent | 'owner'>,
  ) {
    const gone = this.removed.get(sent.uuid);
    if (gone?.owner === owner.uuid) return gone;
    if (this.find(sent.uuid)) return this.change(owner, sent.uuid, sent);
    return this.put({ ...fresh, ...given(sent), owner: owner.uuid } as unknown as T);
  }

  change(owner: Owner, uuid: string, values: Partial<T>) {
    return this.put({ ...this.own(owner, uuid), ...given(values), uuid });
  }

  /** The user's own copy of what another shared. Opening the same link again finds it. */
  copy(owner: Owner, uuid: string, fresh: (shared: T) => Partial<T>) {
    const shared = this.find(uuid);
    if (!shared) throw new Error(`${this.name} not found`);
    return (
      this.of(owner).find((mine) => mine.uuid === uuid || mine.copyOf === uuid) ??
      this.put({ ...shared, ...fresh(shared), uuid: randomUUID(), copyOf: uuid, owner: owner.uuid })
    );
  }

  /** A removal that is sent again gets the same answer. */
  remove(owner: Owner, uuid: string) {
    beginAll();
    const gone = this.removed.get(uuid);
    if (gone?.owner === owner.uuid) return gone;
    const record = this.own(owner, uuid);
    this.byUuid.delete(uuid);
    this.removed.set(uuid, record);
    return record;
  }

  /** Several at once. What isn't the user's stays, and is missing from the answer. */
  removeAll(owner: Owner, uuids: string[]) {
    const belongs = (uuid: string) => (this.find(uuid) ?? this.removed.get(uuid))?.owner === owner.uuid;
    return uuids.filter(belongs).map((uuid) => this.remove(owner, uuid).uuid);
  }

  /** Writes without asking whose it is: for public records, and rules of their own such as a group's admins. */
  put(record: T) {
    beginAll();
    this.byUuid.set(record.uuid, record);
    return record;
  }

  reset() {
    this.records = undefined;
    this.removed.clear();
  }
}

/** Before the first write: samples are made from each other, and never from what users did. */
const beginAll = () => {
  for (const collection of collections) collection.begin();
};

/** Back to the sample data. */
export const resetStore = () => {
  for (const collection of collections) collection.reset();
};
