const published = (id: string) => `mapbox://quillmerelabs.${id}`;

/** Where the layers read their tiles. Canada has sets of its own; INTL is the rest of the world. */
export const tilesets = {
  rivers: {
    US: published('rivers2510172338-VKT'),
    INTL: published('rivers2605061224-INTL-VKT'),
    CA: published('rivers2605061040-CA-VKT'),
  },
  lakes: {
    US: published('lakes2510181456-VKT'),
    INTL: published('lakes2605061226-INTL-VKT'),
    CA: published('lakes2605061046-CA-VKT'),
  },
  detailedRivers: published('mappopRiver2504142145-VKT'),
  detailedLakes: published('mappopLake2504142143-VKT'),
  flowSites: {
    US: published('flow-sites-VKT'),
    INTL: published('flowSites2605061227-INTL-VKT'),
    CA: published('flowSites2605061127-CA-VKT'),
  },
  pois: {
    US: published('pois-VKT'),
    INTL: published('pois-2605061227-INTL-VKT'),
    CA: published('pois-2605061127-CA-VKT'),
  },
};
