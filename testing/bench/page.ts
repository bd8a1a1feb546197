import { measures } from './measures';
import { drawingsWithoutChange } from './views';

const ROUNDS = 9;

export interface Figure {
  name: string;
  milliseconds: number;
}

/**
 * Round after round through all measures, so that a machine that is busy for a while slows them all. The first round
 * only warms up.
 */
async function measureAll(): Promise<Figure[]> {
  const times = measures.map((): number[] => []);
  for (let round = 0; round <= ROUNDS; round++) {
    for (const [place, measure] of measures.entries()) {
      collectGarbage();
      const started = performance.now();
      await measure.run();
      if (round > 0) times[place]!.push(performance.now() - started);
    }
  }
  return measures.map(({ name }, place) => ({ name, milliseconds: median(times[place]!) }));
}

/** So that no measure pays for what the one before it has left behind. */
const collectGarbage = (globalThis as { gc?: () => void }).gc ?? (() => {});

const median = (times: number[]): number => times.sort((a, b) => a - b)[Math.floor(times.length / 2)]!;

Object.assign(globalThis, { measureAll, drawingsWithoutChange });
