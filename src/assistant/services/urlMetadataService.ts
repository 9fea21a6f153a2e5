import { hostNameOf } from '@/assistant/model/readAnswers';

export interface URLMetadata {
  title: string | null;
  description: string | null;
  /** As the page writes it. */
  image: string | null;
  siteName: string;
  url: string;
}

const TIME_LIMIT_MS = 10_000;
/** What is looked for stands at the top of a page. */
const MOST_BYTES = 256_000;
const LONGEST_TAG = 2000;

const readStart = async (response: Response) => {
  const reader = response.body?.getReader();
  if (!reader) return (await response.text()).slice(0, MOST_BYTES);
  const decoder = new TextDecoder();
  let text = '';
  while (text.length < MOST_BYTES) {
    const { done, value } = await reader.read();
    if (done) break;
    text += decoder.decode(value, { stream: true });
  }
  return text.slice(0, MOST_BYTES);
};

const fetchPage = async (url: string) => {
  if (!/^https?:\/\//i.test(url)) throw new Error('That is no web page.');
  const request = new AbortController();
  const timer = setTimeout(() => request.abort(), TIME_LIMIT_MS);
  try {
    const headers = { 'User-Agent': 'Mozilla/5.0 (compatible; QuillmereBot/1.0)' };
    const response = await fetch(url, { headers, signal: request.signal });
    if (!response.ok) throw new Error(`HTTP error! status: ${response.status}`);
    return await readStart(response);
  } finally {
    clearTimeout(timer);
    request.abort(); // drops the rest of a long page
  }
};

/** Tag by tag: one pattern over a whole page could be made to run for minutes. */
const extractMetaContent = (html: string, key: string, attribute = 'property') => {
  const named = new RegExp(`\\s${attribute}=["']${key}["'](?=\\s)`, 'i');
  for (const [tag] of html.matchAll(/<meta\s[^<>]*/gi)) {
    const at = tag.length < LONGEST_TAG ? tag.search(named) : -1;
    // A value ends with the kind of quote that it began with, or "Ada's shop" would read "Ada".
    const content = at >= 0 && /\scontent=(["'])([^"']+)\1/i.exec(tag.slice(at))?.[2];
    if (content) return content;
  }
  return null;
};

const extractTitle = (html: string) => /<title[^<>]*>([^<]+)<\/title>/i.exec(html)?.[1]?.trim() || null;

const extractDomain = (url: string) => hostNameOf(url)?.replace(/^www\./, '') || url;

/** What web pages say about themselves. */
class URLMetadataService {
  /** Never fails: a page that can't be read is known by its host. */
  fetchMetadata = async (url: string): Promise<URLMetadata> => {
    const html = await fetchPage(url).catch((error) => {
      console.warn('[URLMetadataService] Error fetching metadata:', error);
      return '';
    });
    return {
      title: extractMetaContent(html, 'og:title') ?? extractTitle(html),
      description:
        extractMetaContent(html, 'og:description') ?? extractMetaContent(html, 'description', 'name'),
      image: extractMetaContent(html, 'og:image'),
      siteName: extractMetaContent(html, 'og:site_name') ?? extractDomain(url),
      url,
    };
  };

  fetchMultipleMetadata = (urls: string[]) => Promise.all(urls.map(this.fetchMetadata));
}

export const urlMetadataService = new URLMetadataService();
