import { runInContext } from 'node:vm';

import type { Answer } from './backend';
import { app } from './standIn';

/** Requests and searches go to the backend. Of all else only the map's pictures are there. */
export const createNetwork = (answer: Answer) => {
  let waiting = 0;
  const ask = async (url: string, { headers, body }: RequestInit = {}) => {
    if (/\/static\//.test(url)) return new app.Response(runInContext('new ArrayBuffer(1)', app));
    if (!/\/(api|queries)(\?|$)/.test(url)) return new app.Response('', { status: 404 });
    waiting += 1;
    try {
      const { status, text } = await answer({
        url: String(url),
        headers: Object.fromEntries(new app.Headers(headers)),
        body: body as string,
      });
      return new app.Response(text, { status, headers: { 'content-type': 'application/json' } });
    } finally {
      waiting -= 1;
    }
  };

  /** As much of it as the hosted search's package takes. */
  class XMLHttpRequest {
    status = 0;
    responseText = '';
    onload = () => {};
    private url = '';
    private headers: Record<string, string> = {};
    open(_method: string, url: string) {
      this.url = url;
    }
    setRequestHeader(name: string, value: string) {
      this.headers[name] = value;
    }
    getAllResponseHeaders() {
      return '';
    }
    async send(body: string) {
      const response = await ask(this.url, { headers: this.headers, body });
      this.status = response.status;
      this.responseText = await response.text();
      this.onload();
    }
    abort() {}
  }

  return { globals: { fetch: ask, XMLHttpRequest }, isBusy: () => waiting > 0 };
};
