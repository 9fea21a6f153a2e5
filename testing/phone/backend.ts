import { graphql } from '../../local-backend/graphql';
import { router } from '../../local-backend/http/router';
import { searchRoutes } from '../../local-backend/search/routes';

export type Answer = (request: {
  url: string;
  headers: Record<string, string>;
  body: string;
}) => Promise<{ status: number; text: string }>;

const search = router(searchRoutes);

export const localBackend: Answer = async ({ url, ...rest }) => {
  const request = new Request(url, { method: 'POST', ...rest });
  const answer = (await search(request)) ?? (await graphql.fetch(request));
  return { status: answer.status, text: await answer.text() };
};
