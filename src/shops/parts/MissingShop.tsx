import { errorText } from '@libs/data-access/client/errorText';
import { Awaited, type AwaitedQuery } from '@libs/ui/display/Awaited';

/** In place of a shop's page. */
export const MissingShop = ({ query }: { query: AwaitedQuery }) => (
  <Awaited what="this shop" query={query} failedText={errorText(query.error, 'Could not load shop.')}>
    Shop not found.
  </Awaited>
);
