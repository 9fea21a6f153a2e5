import { Awaited, type AwaitedQuery } from '@libs/ui/display/Awaited';

/** In place of the people whom a search looks for. */
export const Nobody = ({ query, text }: { query: AwaitedQuery; text: string }) => (
  <Awaited what="the results" query={query} failedText="Couldn't search paddlers. Please try again.">
    {text}
  </Awaited>
);
