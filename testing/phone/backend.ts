import { graphql } from '../../local-backend/graphql';

export type Answer = (request: {
  headers: Record<string, string>;
  body: string;
}) => Promise<{ status: number; text: string }>;

export const localBackend: Answer = async (request) => {
  const answer = await graphql.fetch('http://backend/api', { method: 'POST', ...request });
  return { status: answer.status, text: await answer.text() };
};
