import { chirpFeed } from '../../src/apps/chirp/feed/choose-posts';
import { capturePlayerStories } from '../../src/apps/news/desk/career-reports';
import { copyCareer } from '../../src/core/career-copy';
import { isDataImage } from '../../src/core/images/picture';
import { rehydrateImages } from '../../src/core/images/put-pictures-back';
import { splitStateForSave } from '../../src/core/images/take-pictures-out';
import { rehydrate } from '../../src/core/saving/rehydrate';
import { flushSaveNow } from '../../src/core/saving/save-game';
import { session } from '../../src/core/saving/session';
import { loadFromSQLite } from '../../src/core/slots/career-store';
import { CURRENT_VERSION, writeEnvelope } from '../../src/core/slots/envelope';
import { replaceState, state } from '../../src/core/state';
import { browserStore } from '../../src/platform/store/browser-store';
import { persistence, setStore } from '../../src/platform/store/store';
import { processNextWeek } from '../../src/sim/week/play-week';
import { updateCharts } from '../../src/world/charts/weekly-charts';
import { veteran } from '../veteran';
// A measurement has to contain everything that takes part in a week, and in opening a career.
import '../../src/wiring/week';
import '../../src/wiring/load';
import { mogulCaptureTimelineSnapshot, storeWaitingWeeks } from '../../src/boot/timeline/capture';
import { timelineOf } from '../../src/core/saving/timeline';

export interface Measure {
  name: string;
  /** The work that is timed, including a promise that it returns. Throws if the work wasn't done. */
  run(): unknown;
}

setStore(browserStore());

const SLOT = 'gameState_slot_1';
const career = veteran();
const withoutPictures = {
  ...JSON.parse(JSON.stringify(career, (_field, value) => (isDataImage(value) ? null : value))),
  date: career.date,
};
const { slim } = splitStateForSave(career);
const json = writeEnvelope({ saveVersion: CURRENT_VERSION, savedAt: 0, state: slim })!;
await playStoredCareer();

/**
 * All other measurements are compared with the first one. It leaves the pictures out: most of their text is the same
 * avatar and the same covers over and over, and copying that takes so long that everything else would look fast.
 */
export const measures: Measure[] = [
  { name: 'JSON.stringify, pictures left out', run: () => JSON.stringify(withoutPictures) },
  { name: 'JSON.stringify, pictures and all', run: () => JSON.stringify(career) },
  { name: 'write it as text when nothing has changed', run: () => splitStateForSave(state) },
  {
    name: 'write it to the browser store',
    run: async () => done(await persistence.saveSerialized(SLOT, json)),
  },
  { name: 'read it back', run: async () => done(Boolean(await persistence.load(SLOT))) },
  { name: 'the feed of Chirp, out of all posts', run: () => done(chirpFeed('foryou', 48).length > 0) },
  { name: 'all charts of a new week', run: chartsOfNewWeek },
  { name: 'the copy that a failed week is taken back to', run: copyCareer },
  { name: 'one week, with that copy', run: playWeek },
  { name: 'a whole save', run: save },
  { name: 'a week to come back to, while idle', run: keepWeek },
];

/** Starts the career as players have it: read from the store, with its pictures. */
async function playStoredCareer(): Promise<void> {
  replaceState(veteran());
  // Keeps ten years of old events from all being reported as news now.
  const news = [...state.news];
  capturePlayerStories();
  state.news = news;
  session.isReady = session.hasImages = session.hasChartWorld = true;
  done(await flushSaveNow());
  const found = await loadFromSQLite(1);
  replaceState(rehydrate(found!.version, found!.state));
  done(await rehydrateImages(1));
  done(state.songs.length === career.songs.length && isDataImage(state.songs[0]?.coverArt));
}

async function save(): Promise<void> {
  done(await flushSaveNow());
}

function chartsOfNewWeek(): void {
  state.week += 1;
  updateCharts();
  done(state.chartHistory.hot100.at(-1)?.length === 100);
}

function playWeek(): void {
  const { streams } = state.songs.at(-1)!;
  // Otherwise the week would be kept in the next idle moment, in the middle of another measurement.
  session.isReady = false;
  done(processNextWeek() && state.songs.at(-1)!.streams > streams);
  session.isReady = true;
}

/** Keeps the running week in the timeline, as the game does in an idle moment after each one. */
async function keepWeek(): Promise<void> {
  mogulCaptureTimelineSnapshot({ career: state });
  await storeWaitingWeeks();
  done(timelineOf(1).some(({ week }) => week === state.week));
}

function done(isDone: unknown): void {
  if (isDone !== true) throw new Error('The work was not done.');
}
