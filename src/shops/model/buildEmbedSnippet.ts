import { settings } from '@libs/settings';

/** Shows a shop's reports on its own site. It ends up in other people's HTML, so the slug is encoded. */
export const buildEmbedSnippet = (shopSlug: string) => {
  const address = `${settings.dataSources.website}/shop/${encodeURIComponent(shopSlug)}/embed`;
  return `<iframe src="${address}" width="100%" height="700" frameborder="0"></iframe>`;
};
