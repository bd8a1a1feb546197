import { afterAll, beforeAll, vi } from 'vitest';
import { changeDraft } from '../src/boot/new-career/draft';
import { finishCreation } from '../src/boot/new-career/launch';
import type { OriginId } from '../src/boot/new-career/origins';
import { checkCareerLevelUp } from '../src/career/levels/level-up';
import { WEEKS_A_YEAR } from '../src/core/calendar';
import { seeded, setChance } from '../src/core/chance';
import { setPage } from '../src/core/page';
import type { Difficulty } from '../src/core/record/identity';
import { session } from '../src/core/saving/session';
import { state } from '../src/core/state';
import { closeFrontmost } from '../src/shell/overlays/front';
import { PATIENCE_MS } from '../src/shell/overlays/modal';
import { processNextWeek } from '../src/sim/week/play-week';
import {
  beSeen,
  giveConcert,
  promote,
  record,
  release,
  releaseAlbum,
  sellShirts,
  train,
  vault,
  work,
} from './habits';
import { neverIdle } from './never-idle';
import { patiently } from './patiently';
import '../src/wiring/week';
import '../src/wiring/first-week';
import '../src/wiring/load';
import '../src/wiring/lost-songs';
import '../src/wiring/release';

/** Tests that play a whole life call this in their preparations. */
export function prepareLives(): void {
  beforeAll(() => {
    vi.useFakeTimers({ now: new Date(2030, 0, 1) });
    vi.spyOn(console, 'info').mockImplementation(() => {});
    setPage({});
    neverIdle();
  });
  afterAll(() => {
    setChance(Math.random);
    vi.useRealTimers();
    vi.unstubAllGlobals();
  });
}

/** Weeks between two singles, and between two albums. */
const A_SINGLE = 4;
const AN_ALBUM = WEEKS_A_YEAR / 2;

/** Works until the music pays, records, and releases a single a month and two albums a year. */
export function makeMusic(): void {
  work();
  beSeen();
  if (vault().length < 8) record();
  if (state.week % AN_ALBUM === 0) releaseAlbum();
  else if (state.week % A_SINGLE === 1) release();
}

/** The same, and everything else that a busy artist does: promotes, plays, posts, trains and sells shirts. */
export function liveBusily(): void {
  makeMusic();
  const newest = state.songs.find(({ status }) => status === 'released');
  if (newest) promote(newest);
  if (state.week % A_SINGLE === 2) giveConcert();
  train();
  if (newest) sellShirts();
}

/** Cards wait for whatever lies in front, and look again and again whether it has gone. */
async function readCards(): Promise<void> {
  while (closeFrontmost()) await vi.advanceTimersByTimeAsync(PATIENCE_MS);
}

export type Start = [difficulty: Difficulty, origin: OriginId, country: string];

/** Plays a life week by week, with the same habits in each week. */
export async function* lifeOf(
  weeks: number,
  seed: string,
  [difficulty, origin, country]: Start,
  live: () => void = liveBusily,
) {
  setChance(seeded(seed));
  changeDraft({ name: 'Ida Marlow', fanbaseName: 'Tides', difficulty, origin, country, lifespan: 'natural' });
  finishCreation();
  // Nobody will want to come back to these weeks, so none of them is kept.
  session.isReady = false;
  for (let week = 1; week <= weeks; week++) {
    live();
    processNextWeek();
    checkCareerLevelUp();
    await vi.advanceTimersByTimeAsync(5_000);
    await patiently(readCards());
    yield week;
  }
}
