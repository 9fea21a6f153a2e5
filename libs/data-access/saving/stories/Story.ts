import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { assert, vi } from 'vitest';

import { CREATE_ROUTE, DELETE_ROUTE, GET_ROUTES, UPDATE_ROUTE } from '../../operations/routes';
import {
  CREATE_JOURNAL_ENTRY,
  DELETE_JOURNAL_ENTRY,
  JOURNAL_ENTRIES_QUERY,
  UPDATE_JOURNAL_ENTRY,
} from '../../operations/trips';
import {
  ALL_HONEY_HOLES,
  CREATE_HONEY_HOLE,
  DELETE_HONEY_HOLE,
  UPDATE_HONEY_HOLE,
} from '../../operations/waypoints';
import type { Journalled } from '../../updaters/updaterOf';
import { type createWorld, type Held, MISHAPS, UNACCEPTABLE } from './createWorld';

type World = Awaited<ReturnType<typeof createWorld>>;
type Documents = Record<'list' | 'create' | 'update' | 'remove', TypedDocumentNode<unknown, never>>;
type AnyDocuments = Record<'create' | 'update' | 'remove', Journalled<object, OperationVariables>> & {
  list: TypedDocumentNode;
};

type Shown = Pick<Held, 'title' | 'notes'> & { uuid: string };

/** A mark that no other device has changed yet. */
const NEW = 'new';
const DAY = 24 * 60 * 60_000;
const geom = { type: 'LineString', coordinates: [0, 1].map((step) => [step, step]) };

/** By the first letter of a record's uuid. */
const kinds = {
  w: {
    entity: 'WAYPOINT',
    list: ALL_HONEY_HOLES,
    create: CREATE_HONEY_HOLE,
    update: UPDATE_HONEY_HOLE,
    remove: DELETE_HONEY_HOLE,
  },
  r: { entity: 'ROUTE', list: GET_ROUTES, create: CREATE_ROUTE, update: UPDATE_ROUTE, remove: DELETE_ROUTE },
  t: {
    entity: 'JOURNAL_IMAGE',
    list: JOURNAL_ENTRIES_QUERY,
    create: CREATE_JOURNAL_ENTRY,
    update: UPDATE_JOURNAL_ENTRY,
    remove: DELETE_JOURNAL_ENTRY,
  },
} as const;
const kindOf = (uuid: string) => {
  const { entity, ...documents } = kinds[uuid[0] as keyof typeof kinds];
  return {
    entity,
    ...(documents as Documents as AnyDocuments),
  };
};

const variablesOf = (uuid: string, { title, notes, routes }: Held) => ({
  uuid,
  title,
  notes,
  // What the phone knows of the mark stays as old as the record.
  ...{
    w: { geometry: '{}', color: NEW },
    r: { geom, data: NEW },
    t: { routeUuids: routes, weatherPhrase: NEW },
  }[uuid[0]!],
});

/** Two users on one phone, and all that goes wrong around them. Each user's `records` are what they were told. */
export class Story {
  readonly lines: string[] = [];
  /** What the users have to hear, and nothing else. */
  readonly losses = new Set<string>();
  private app!: Awaited<ReturnType<World['phone']['start']>>;
  private user;
  private names = 0;
  /** Deleted by their user. The server will refuse that, and they come back as they were. */
  private returning = new Set<string>();
  /** The kinds whose lists this user has opened since the start. */
  private seen = new Set<string>();

  constructor(
    private world: World,
    private seed: number,
    private state = Math.imul(seed, 2_654_435_761) >>> 0,
  ) {
    [this.user] = world.users;
  }

  async tell(length: number) {
    await this.restart();
    for (let step = 0; step < length; step++) {
      if (this.app.hasEnded()) await this.restart();
      if (this.world.phone.store.isFull && this.chance(0.25)) this.makeRoom();
      await (this.chance(0.55) ? this.act() : this.befall());
      await vi.advanceTimersByTimeAsync(this.pick([0, 0, 1, 500, 40_000]));
      if (this.chance(0.3)) await this.look();
    }
    await this.endWell();
  }

  private async act() {
    if (this.chance(0.1)) return this.comment();
    if (this.chance(0.2)) return this.openList();
    const known = this.known();
    if (known.length < 2 || this.chance(0.15)) return this.save(this.name(this.pick(['w', 'w', 'r', 't'])));
    return this.chance(0.15) ? this.remove(this.pick(known)) : this.save(this.pick(known));
  }

  private async befall() {
    const { network, phone } = this.world;
    const events: Record<string, () => unknown> = {
      'the signal goes': () => this.app.setOnline(false),
      'the signal returns': () => this.comeBack(),
      'the user returns': () => this.comeBack(),
      'the server goes down or returns': () => (network.isDown = !network.isDown),
      'the store fills up': () => (phone.store.isFull = true),
      'requests fail': () => network.mishaps.push(...[1, 2, 3].map(() => this.pick([...MISHAPS, undefined]))),
      'a reply is lost': () => network.mishaps.push('reply lost'),
      'ten minutes pass': () => vi.advanceTimersByTimeAsync(600_000),
      'three weeks pass': () => vi.setSystemTime(Date.now() + 21 * DAY),
      'the clock is set back': () => vi.setSystemTime(Date.now() - DAY),
      'another device changes a record': () => this.changeElsewhere(),
      'the other user signs in': () => this.signIn(this.otherUser()),
      'the app is started anew': () => this.restart(),
    };
    const event = this.pick(Object.keys(events));
    this.lines.push(event);
    await events[event]!();
  }

  /** What the user can open and change. */
  private known() {
    return Object.keys(this.user.records).filter(
      (uuid) => uuid.charAt(0) in kinds && !this.returning.has(uuid),
    );
  }

  private async comment() {
    const id = this.name('comment');
    const filePath = this.file();
    const isRefused = this.chance(0.3);
    const commentText = isRefused ? UNACCEPTABLE : this.name('text');
    const isPosted = await this.orEnd(
      this.app.uploads.enqueueCommentWithImage({ id, filePath, commentText, waterId: 1 }).then(() => true),
    );
    this.lines.push(`${this.user.name} comments ${id} "${commentText}": ${isPosted ? 'posted' : 'failed'}`);
    if (!isPosted) return;
    if (isRefused) this.losses.add("The server didn't accept your comment. Please write it again.");
    else this.user.records[id] = { title: commentText, notes: null, photo: filePath, photos: {}, routes: [] };
  }

  /** An app that has ended in the middle of copying never gets any further. */
  private orEnd<Result>(work: Promise<Result>) {
    return Promise.race([work.catch(() => undefined), vi.advanceTimersByTimeAsync(0).then(() => undefined)]);
  }

  /** A field that this phone leaves alone. */
  private async changeElsewhere() {
    const { records, token } = this.user;
    const uuid = this.pick(this.known());
    // Until the phone has seen the answer to a creation, it sends all of the record again.
    if (!uuid || this.app.isCreateJournalled(uuid)) return;
    const mark = this.name('mark');
    if (!(await this.world.markElsewhere(token, uuid, mark))) return;
    this.lines.push(`${uuid} is ${mark}`);
    records[uuid]!.mark = mark;
  }

  /** Without waiting for it: what comes next happens while it is on its way. */
  private openList() {
    const kind = this.pick(Object.keys(kinds));
    const { app, seen } = this;
    const isLate = this.chance(0.5);
    this.lines.push(`list ${kind} is opened${isLate ? ', and comes late' : ''}`);
    if (isLate) this.world.network.mishaps.unshift('reply late');
    const query = app.client.query({ query: kindOf(kind).list, fetchPolicy: 'network-only' });
    query.then(
      () => seen.add(kind),
      () => undefined,
    );
  }

  /** What the lists show has to agree with what the user was told. */
  private async look() {
    await vi.advanceTimersByTimeAsync(200);
    if (this.app.hasEnded()) return;
    const { told } = this.world.phone;
    // Until the server refuses a change, it shows.
    const refusing = [...this.losses].filter((text) => !told.includes(text)).join();
    const textsOf = (kind: string, records: [string, Pick<Held, 'title' | 'notes'>][]) =>
      Object.fromEntries(
        records
          .filter(([uuid]) => uuid[0] === kind && !refusing.includes(`${uuid} refused`))
          .map(([uuid, { title, notes }]) => [uuid, { title, notes }]),
      );
    for (const kind of this.seen) {
      const data = this.app.client.readQuery<Record<string, Shown[]>>({ query: kindOf(kind).list }, true);
      const shown = Object.values(data ?? {}).flat();
      assert.deepEqual(
        textsOf(
          kind,
          shown.map((each) => [each.uuid, each]),
        ),
        textsOf(kind, Object.entries(this.user.records)),
        'what the list shows',
      );
    }
  }

  private async save(uuid: string) {
    const { user } = this;
    const { records } = user;
    const old = records[uuid];
    const { entity, create, update } = kindOf(uuid);
    const isRefused = this.chance(0.1);
    const now: Held = {
      mark: old?.mark ?? NEW,
      photo: old?.photo ?? null,
      title: isRefused ? UNACCEPTABLE : this.name('title'),
      notes: this.pick([null, this.name('notes'), old?.notes ?? null]),
      photos: structuredClone(old?.photos ?? {}),
      routes: uuid[0] === 't' ? this.known().filter((id) => id[0] === 'r' && this.chance(0.5)) : [],
    };
    const touched = this.pick(Object.keys(now.photos));
    const { isFull } = this.world.phone.store;
    if (touched && !isRefused && this.chance(0.3)) delete now.photos[touched];
    else if (touched && !isRefused && !isFull && this.chance(0.4))
      now.photos[touched]!.caption = this.name('c');
    const kept = structuredClone(now.photos);
    while (this.chance(0.35)) now.photos[this.name('photo')] = { content: this.file(), caption: '' };
    const picture = uuid[0] === 'w' && !isRefused && this.chance(0.5) ? this.file() : undefined;

    // A trip may be shared, and no more by the next change.
    const { shared } = this.world;
    const [isPublic, wasPublic] = uuid[0] === 't' ? [this.chance(0.5), shared.has(uuid)] : [];
    if (isPublic) shared.add(uuid);

    const listOf = (photos: Held['photos']) =>
      Object.entries(photos).map(([id, { content, caption }]) => ({ uuid: id, uri: content, caption }));
    const refusedText = this.name(`${uuid} refused `);
    const saving = this.app.save(
      uuid,
      old ? update : create,
      { ...variablesOf(uuid, now), isPublic },
      {
        before: old && { ...variablesOf(uuid, old), isPublic: wasPublic },
        photos: { entity, now: listOf(now.photos), before: old && listOf(old.photos) },
        pictures: picture ? [{ entity, isLegacyPhoto: true, filePath: picture }] : [],
        refusedText,
      },
    );
    if (this.chance(0.05)) {
      this.lines.push('meanwhile the other user signs in');
      await this.signIn(this.otherUser());
    }
    const saved = await this.orEnd(saving);
    const outcome = saved ? `saved, ${saved.lostPhotos} photos lost` : 'not saved';
    this.lines.push(
      `${user.name} saves ${uuid} ${JSON.stringify({ ...now, isPublic, picture })}: ${outcome}`,
    );
    if (!saved) {
      // The app may have ended between a waiting photo's new caption and the rest.
      const caption = touched && now.photos[touched]?.caption;
      if (caption && localStorage.getItem('app\\fileUploadQueue')?.includes(`"${caption}"`))
        old!.photos[touched]!.caption = caption;
      return;
    }
    if (!isPublic) shared.delete(uuid);
    if (isRefused) this.losses.add(refusedText);
    else
      records[uuid] = saved.lostPhotos ? { ...now, photos: kept } : { ...now, photo: picture ?? now.photo };
  }

  private remove(uuid: string) {
    const { records } = this.user;
    // A shared trip leaves without what is to be deleted, even if it stays then.
    const isShown = [...this.world.shared].some((trip) => records[String(trip)]?.routes.includes(uuid));
    const isRefused = this.chance(0.3) && !isShown;
    const refusedText = this.name(`deletion of ${uuid} refused `);
    try {
      const variables = uuid[0] === 'w' ? { deleteZozedUzorId: uuid } : { uuid };
      this.app.send(kindOf(uuid).remove, variables, { refusedText });
    } catch {
      return;
    }
    this.world.shared.delete(uuid);
    this.lines.push(`${this.user.name} deletes ${uuid}${isRefused ? ', in vain' : ''}`);
    if (isRefused) {
      this.world.kept.add(uuid);
      this.losses.add(refusedText);
      this.returning.add(uuid);
      return;
    }
    delete this.user.records[uuid];
    for (const trip of Object.values(this.user.records))
      trip.routes = trip.routes.filter((id) => id !== uuid);
  }

  private async restart(lastStep = this.pick([Infinity, Infinity, 10 + Math.floor(this.random() * 60)])) {
    this.app?.end();
    await vi.advanceTimersByTimeAsync(0);
    vi.clearAllTimers();
    this.lines.push(`start, for ${lastStep} steps`);
    if (this.chance(0.1)) this.damage();
    this.app = await this.world.phone.start(lastStep);
    this.seen = new Set();
    await this.signIn(this.user);
  }

  /** A record that nobody can read, in front of the others. */
  private damage() {
    const key = `app\\${this.pick(['offline-mutation-queue', 'fileUploadQueue'])}`;
    const text = localStorage.getItem(key);
    if (!text || text.length < 3) return;
    this.lines.push(`${key} is damaged`);
    localStorage.setItem(key, `${text[0]}"x":{"id":"x","variablesJSON":"{"},${text.slice(1)}`);
    this.losses.add(
      "Something that was waiting to be sent couldn't be read. Please check your latest changes.",
    );
  }

  private otherUser() {
    return this.world.users.find((user) => user !== this.user)!;
  }

  private async signIn(user: typeof this.user) {
    this.app.signIn(null);
    if (user !== this.user) {
      this.seen = new Set();
      await this.app.forget();
    }
    this.user = user;
    localStorage.setItem('app\\accessToken', user.token);
    this.app.setUser(user.name);
  }

  private makeRoom() {
    this.lines.push('the store has room');
    this.world.phone.store.isFull = false;
  }

  private comeBack() {
    this.app.setOnline(true);
    this.app.setAppState('background');
    this.app.setAppState('active');
  }

  private async endWell() {
    Object.assign(this.world.network, { isDown: false, mishaps: [] });
    this.makeRoom();
    for (const user of [this.user, ...this.world.users]) {
      if (this.app.hasEnded()) await this.restart(Infinity);
      this.app.liveOn();
      if (user !== this.user) await this.signIn(user);
      for (let round = 0; round < 2; round++) {
        this.comeBack();
        await vi.advanceTimersByTimeAsync(600_000);
      }
    }
    this.app.end();
    vi.clearAllTimers();
  }

  /** A picked picture, whose content is its name. */
  private file() {
    const path = this.name('file:///cache/');
    this.world.phone.files.set(path, new Blob([path]));
    return path;
  }

  private name(kind: string) {
    return `${kind}${this.seed}.${++this.names}`;
  }

  private random() {
    this.state = (Math.imul(this.state, 1_664_525) + 1_013_904_223) >>> 0;
    return this.state / 2 ** 32;
  }

  private chance(probability: number) {
    return this.random() < probability;
  }

  private pick<Item>(items: readonly Item[]) {
    return items[Math.floor(this.random() * items.length)]!;
  }
}
