import { MY_WATERS_CHART_AVERAGES } from '@libs/data-access/storage/keys';
import { Storage } from '@libs/data-access/storage/storage';
import { useEffect, useState } from 'react';

import { type AverageKey, AVERAGES } from './chartOptions';

const read = (): AverageKey[] => {
  try {
    const stored: unknown = JSON.parse(Storage.getItem(MY_WATERS_CHART_AVERAGES) ?? '[]');
    return Array.isArray(stored) ? stored.filter((each) => AVERAGES.some(({ key }) => key === each)) : [];
  } catch {
    return [];
  }
};

/** The averages that the user has switched on, for all gauges. */
export const useStoredAverages = () => {
  const [chosen, setChosen] = useState(read);
  useEffect(() => Storage.setItem(MY_WATERS_CHART_AVERAGES, JSON.stringify(chosen)), [chosen]);
  const toggle = (key: AverageKey) =>
    setChosen((before) => (before.includes(key) ? before.filter((each) => each !== key) : [...before, key]));
  return [chosen, toggle] as const;
};
