const ads = [
  { placement: 'waterbody-drawer', name: 'dry-bags', emblem: 'drop', priority: 1 },
  { placement: 'waterbody-drawer', name: 'river-guides', emblem: 'book', priority: 3 },
  // Without a weight.
  { placement: 'poi-drawer', name: 'boat-racks', emblem: 'boat', priority: null },
  { placement: 'poi-drawer', name: 'river-guides', emblem: 'book', priority: 1 },
];

export const adsFor = (wanted: string) =>
  ads.flatMap(({ placement, name, emblem, priority }, i) =>
    placement === wanted
      ? {
          id: String(i + 1),
          adId: `ad-${i + 1}`,
          imageUrl: `/pictures/ad-${emblem}-${name}.png`,
          linkUrl: `https://${name}.example/?from=tandrel`,
          amplitudeKey: `${placement}-spring`,
          campaignId: 'spring',
          priority,
        }
      : [],
  );
