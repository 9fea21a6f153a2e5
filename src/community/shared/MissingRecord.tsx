import { Awaited, type AwaitedQuery } from '@libs/ui/display/Awaited';

interface Props {
  /** "group" */
  kind: string;
  query: AwaitedQuery;
}

/** In place of a group, an event or a challenge. */
export const MissingRecord = ({ kind, query }: Props) => (
  <Awaited what={`this ${kind}`} query={{ ...query, data: undefined }}>
    {`This ${kind} couldn't be found. It may have been deleted.`}
  </Awaited>
);
