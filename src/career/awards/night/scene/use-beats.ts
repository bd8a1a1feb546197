import { useEffect, useState } from 'preact/hooks';
import { later } from '../../../../core/this-career';

/** How many of these times have passed since the page was opened, in milliseconds. */
export function useBeats(times: readonly number[]): number {
  const [beat, play] = useState(0);
  useEffect(() => {
    const stops = times.map((time, place) => later(time, () => play(place + 1)));
    return () => {
      for (const stop of stops) stop();
    };
  }, []);
  return beat;
}
