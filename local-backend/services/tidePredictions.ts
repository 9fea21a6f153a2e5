import { type TideStation, tideStations } from '../sampleData/tideStations';

const minute = 60_000;
const hour = 60 * minute;
const day = 24 * hour;

/** Two tides a day, 50 minutes later each day, one of them higher than the other. */
const levelAt = (time: number, { range, place: [longitude = 0] }: TideStation) => {
  const phase = (time / hour - longitude / 15) / 12.4206;
  return (
    (range / 2) * (1 + 0.85 * Math.cos(phase * 2 * Math.PI) + 0.25 * Math.cos(phase * Math.PI + longitude))
  );
};

const dateOf = (time: number) => new Date(time).toISOString().slice(0, 10);

/** `clock` is the station's own time, written as if it were UTC. */
const prediction = (clock: number, level: number) => ({
  t: `${dateOf(clock)} ${new Date(clock).toISOString().slice(11, 16)}`,
  v: level.toFixed(3),
});

const hourly = (station: TideStation, from: number, to: number) =>
  Array.from({ length: (to - from) / hour }, (_, i) => {
    const clock = from + i * hour;
    return prediction(clock, levelAt(clock - station.timezonecorr * hour, station));
  });

const highsAndLows = (station: TideStation, from: number, to: number) => {
  const step = 6 * minute;
  const found = [];
  for (let clock = from; clock < to; clock += step) {
    const time = clock - station.timezonecorr * hour;
    const [before, level, after] = [time - step, time, time + step].map((each) => levelAt(each, station)) as [
      number,
      number,
      number,
    ];
    if (level >= before && level > after) found.push({ ...prediction(clock, level), type: 'H' });
    if (level <= before && level < after) found.push({ ...prediction(clock, level), type: 'L' });
  }
  return found;
};

/** Tides of all stations from yesterday on, for nine days. */
export const tidePredictions = () => {
  const from = Math.floor(Date.now() / day) * day - day;
  const to = from + 9 * day;
  return {
    begin_date: dateOf(from).replaceAll('-', ''),
    end_date: dateOf(to - day).replaceAll('-', ''),
    stations: Object.fromEntries(
      tideStations
        .filter(({ isUnpredicted }) => !isUnpredicted)
        .map((station) => {
          const { id, name, state, interval, timezonecorr, place: coordinates } = station;
          const predictions = (interval === 'hilo' ? highsAndLows : hourly)(station, from, to);
          return [id, { id, name, state, interval, timezonecorr, coordinates, predictions }];
        }),
    ),
  };
};
