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
      const time = await (measure.onThread ? blockedTime : duration)(measure.run);
      if (round > 0) times[place]!.push(time);
    }
  }
  return measures.map(({ name }, place) => ({ name, milliseconds: median(times[place]!) }));
}

async function duration(run: () => unknown): Promise<number> {
  const started = performance.now();
  await run();
  return performance.now() - started;
}

/** The page writes to itself without a pause: whatever keeps it from reading for a moment would be felt. */
async function blockedTime(run: () => unknown): Promise<number> {
  const { port1, port2 } = new MessageChannel();
  let blocked = 0;
  let read = performance.now();
  port1.onmessage = () => {
    const pause = performance.now() - read;
    if (pause > 8) blocked += pause;
    read += pause;
    port2.postMessage(null);
  };
  port2.postMessage(null);
  await run();
  port1.close();
  return blocked;
}

/** So that no measure pays for what the one before it has left behind. */
const collectGarbage = (globalThis as { gc?: () => void }).gc ?? (() => {});

const median = (times: number[]): number => times.sort((a, b) => a - b)[Math.floor(times.length / 2)]!;

Object.assign(globalThis, { measureAll, drawingsWithoutChange });
