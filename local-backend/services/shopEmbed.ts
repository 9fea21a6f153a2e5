import { timeOf } from '../graphql/data/dates';
import { reportsOf, type ShopReport, shops } from '../graphql/data/shops';
import { waterById } from '../graphql/data/waters';
import { page } from '../http/page';
import { failure } from '../http/replies';
import type { Route } from '../http/router';

const escaped = (text: string) => text.replaceAll(/[&<>"']/g, (mark) => `&#${mark.codePointAt(0)};`);

const article = ({ waterId, rating, body, publishedAt, createdOn }: ShopReport) => `<article>
  <h2>${escaped(waterById(waterId)?.name ?? '')}</h2>
  <p><b>${rating}</b> · ${new Date(timeOf(publishedAt ?? createdOn)).toDateString()}</p>
  <p style="white-space: pre-line">${escaped(body)}</p>
</article>`;

/** A shop's latest reports, for a frame on its own site. */
export const shopEmbedPage = (slug?: string) => {
  const shop = shops.all().find((each) => each.slug === slug);
  if (!shop) return failure(404, 'No such shop');
  const reports = reportsOf(shop.id).slice(0, 10);
  return page(escaped(shop.name), reports.map(article).join('\n') || '<p>No reports yet.</p>');
};

export const shopEmbedRoutes: Route[] = [
  ['GET', '/shop/{slug}/embed', ({ params }) => shopEmbedPage(params.slug)],
];
