const yesterday = new Date(Date.now() - 86_400_000).toISOString();

export const examples = {
  HistoricalWeatherDocument: { latitude: 45.2, longitude: -111.7, date: yesterday },
  BodyOfWaterFlowSitesHistoricalDocument: {
    bodyOfWaterId: '1',
    date: yesterday.slice(0, 10),
    latitude: '45.2',
    longitude: '-111.7',
  },
};
