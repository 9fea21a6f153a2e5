import { useIsOnline } from '@libs/platform/network/useIsOnline';
import { useEffect, useState } from 'react';

import { geocodePlaces } from '@/search/model/geocodePlaces';
import type { GeocodedPlace } from '@/search/model/records';

interface Options {
  country: string;
  /** How long the text must rest before it is looked up. */
  delayMs?: number;
  /** Else a failure empties the list. */
  keepOnFailure?: boolean;
}

const nothing = { question: '', places: [] as GeocodedPlace[] };

/** The towns that fit a text. Those of the text before stay until its answer is there; a late answer is dropped. */
export const useGeocodedPlaces = (text: string, { country, delayMs = 0, keepOnFailure = false }: Options) => {
  const isOnline = useIsOnline();
  const question = text && isOnline ? `${country} ${text}` : '';
  const [answer, setAnswer] = useState(nothing);
  if (!question && answer !== nothing) setAnswer(nothing);

  useEffect(() => {
    if (!question) return undefined;
    const request = new AbortController();
    const { signal } = request;
    const wait = setTimeout(async () => {
      try {
        const places = await geocodePlaces(text, { country, signal });
        if (!signal.aborted) setAnswer({ question, places });
      } catch (error) {
        if (signal.aborted) return;
        console.error('Error fetching Mapbox locations:', error);
        setAnswer(({ places }) => ({ question, places: keepOnFailure ? places : [] }));
      }
    }, delayMs);
    return () => {
      clearTimeout(wait);
      request.abort();
    };
  }, [question, text, country, delayMs, keepOnFailure]);

  return { places: answer.places, isPending: answer.question !== question };
};
