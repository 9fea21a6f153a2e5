import { toggled } from '@libs/common/format/toggled';
import { MY_WATERS_CHART_AVERAGES } from '@libs/data-access/storage/keys';
import { readStoredList, Storage } from '@libs/data-access/storage/storage';
import { useEffect, useState } from 'react';

import { type AverageKey, AVERAGES } from './chartOptions';

const read = (): AverageKey[] =>
  readStoredList(MY_WATERS_CHART_AVERAGES).filter((each): each is AverageKey =>
    AVERAGES.some(({ key }) => key === each),
  );

/** The averages that the user has switched on, for all gauges. */
export const useStoredAverages = () => {
  const [chosen, setChosen] = useState(read);
  useEffect(() => Storage.setItem(MY_WATERS_CHART_AVERAGES, JSON.stringify(chosen)), [chosen]);
  const toggle = (key: AverageKey) => setChosen((before) => toggled(before, key));
  return [chosen, toggle] as const;
};
