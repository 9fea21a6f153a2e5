export interface Call {
  request: Request;
  url: URL;
  /** The parts of the path that the pattern names, decoded. */
  params: Record<string, string>;
}

type Answer = (call: Call) => Response | Promise<Response>;

/** `{name}` in a path stands for a segment or a part of one: `/v4/{ids}/{z}/{x}/{y}.mvt`. */
export type Route = [method: 'GET' | 'POST' | 'PUT', path: string, answer: Answer];

const escaped = (text: string) => text.replaceAll(/[.+*?^$()[\]|\\]/g, String.raw`\$&`);
const pattern = (path: string) =>
  new RegExp(`^${escaped(path).replaceAll(/\{(\w+)\}/g, (_, name: string) => `(?<${name}>[^/]+?)`)}$`);

/** Answers a request by the first route that fits; nothing when none does. */
export const router = (routes: Route[]) => {
  const table = routes.map(([method, path, answer]) => ({ method, path: pattern(path), answer }));
  return async (request: Request): Promise<Response | undefined> => {
    const url = new URL(request.url);
    for (const { method, path, answer } of table) {
      const match = method === request.method ? path.exec(url.pathname) : null;
      if (!match) continue;
      const params = Object.entries(match.groups ?? {}).map(([name, value]) => [
        name,
        decodeURIComponent(value),
      ]);
      return answer({ request, url, params: Object.fromEntries(params) });
    }
    return undefined;
  };
};
