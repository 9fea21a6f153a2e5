import type { NewUpload } from '../uploads/uploadItem';

/** One of a record's photos, as its form holds it. */
export interface FormPhoto {
  uri: string;
  /** A photo that was just picked needs none. */
  uuid?: string | null;
  caption?: string | null;
  /** What it shows, among the kinds that an observation asks for. */
  subType?: string | null;
}

/** A record's list of photos. */
export interface PhotoList extends Pick<NewUpload, 'entity' | 'isUgc'> {
  now: readonly FormPhoto[];
  /** On an edit: those that the form opened with. */
  before?: readonly FormPhoto[] | null;
}

const isSame = (a: FormPhoto, b: FormPhoto) => (a.uuid && b.uuid ? a.uuid === b.uuid : a.uri === b.uri);

/** What the user did to a list. A stored photo without a uuid can neither be removed nor get a caption. */
export const photoChanges = ({ entity, isUgc, now, before }: PhotoList) => {
  const added = now
    .filter((photo) => !before?.some((old) => isSame(old, photo)))
    .map(({ uri, uuid, caption, subType }) => ({
      entity,
      isUgc,
      filePath: uri,
      itemUuid: uuid ?? undefined,
      caption: caption || undefined,
      subType: subType ?? undefined,
    }));
  const removed: string[] = [];
  const captioned: { uuid: string; caption: string }[] = [];
  for (const old of before ?? []) {
    if (!old.uuid) continue;
    const kept = now.find((photo) => isSame(old, photo));
    if (!kept) removed.push(old.uuid);
    else if ((kept.caption ?? '') !== (old.caption ?? ''))
      captioned.push({ uuid: old.uuid, caption: kept.caption ?? '' });
  }
  return { added, removed, captioned };
};
