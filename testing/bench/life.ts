import { onCareerRead, onChartWorldRead } from '../../src/boot/load-career';
import { replaceChartWorld } from '../../src/core/chart-world';
import { splitStateForSave } from '../../src/core/images/take-pictures-out';
import type { ChartWorld } from '../../src/core/record/chart';
import { rehydrate } from '../../src/core/saving/rehydrate';
import { flushSaveNow } from '../../src/core/saving/save-game';
import { session } from '../../src/core/saving/session';
import { CURRENT_VERSION } from '../../src/core/slots/envelope';
import { replaceState, state } from '../../src/core/state';
import { browserStore } from '../../src/platform/store/browser-store';
import { setStore } from '../../src/platform/store/store';
import { processNextWeek } from '../../src/sim/week/play-week';
import { veteran } from '../veteran';

/** Opens the career that was played for so many years. Returns its size when stored, in bytes. */
export async function openLife(years: number): Promise<number> {
  const { career, industry } = await storedLife(years);
  return open(career, industry);
}

/** The same for a career of ten years with so many songs. */
export async function openCatalogue(songs: number): Promise<number> {
  const { industry } = await storedLife(10);
  return open(JSON.parse(splitStateForSave(veteran(songs / 10)).text!.join('')), industry);
}

const storedLife = async (years: number) => (await fetch(`../lives/${years}.json`)).json();

/** The career is saved in a store of its own. */
function open(career: unknown, industry: ChartWorld): number {
  setStore(browserStore('long-life'));
  replaceState(rehydrate(CURRENT_VERSION, career));
  onCareerRead.run();
  replaceChartWorld(industry);
  onChartWorldRead.run();
  return splitStateForSave(state).text!.reduce((size, { length }) => size + length, 0);
}

export const life = {
  week(): void {
    // Otherwise the week would be kept in the next idle moment, in the middle of another measurement.
    session.isReady = false;
    if (!processNextWeek()) throw new Error('The week was not played.');
    session.isReady = true;
  },
  async save(): Promise<void> {
    if (!(await flushSaveNow())) throw new Error('The career was not saved.');
  },
};
