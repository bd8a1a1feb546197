import { measures } from './measures';
import { drawingsWithoutChange } from './views';

const bench = {
  names: measures.map(({ name }) => name),
  /** Answers with nothing: what the work brings would have to leave the page. */
  run: async (place: number): Promise<void> => {
    await measures[place]!.run();
  },
  drawingsWithoutChange,
};
Object.assign(globalThis, { bench });
