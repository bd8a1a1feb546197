import { life, openCatalogue, openLife } from './life';
import { measures } from './measures';
import { drawingsWithoutChange } from './views';

const bench = {
  names: measures.map(({ name }) => name),
  /** Returns nothing, because a result would have to be copied out of the page. */
  run: async (place: number): Promise<void> => {
    await measures[place]!.run();
  },
  drawingsWithoutChange,
  openLife,
  openCatalogue,
  life,
};
Object.assign(globalThis, { bench });
