import { beforeEach, expect, test, vi } from 'vitest';
import { career, recordPage, song, useCareer } from '../../../testing/careers';
import { splitStateForSave } from '../../core/images/take-pictures-out';
import { rehydrate } from '../../core/saving/rehydrate';
import { CURRENT_VERSION } from '../../core/slots/envelope';
import { replaceState, state } from '../../core/state';
import { closeSummary, goOnReading, weekSummary } from './end-of-week';
import { setNeighbours } from './neighbours';
import { processNextWeek } from './play-week';

const COVER = `data:image/jpeg;base64,${'/9j/4AAQ'.repeat(60)}`;

/** Closes the game and opens the career again. Pictures are stored elsewhere, so the cover is put back here. */
function openAgain(damage: (stored: never) => void = () => {}): void {
  const stored = JSON.parse(JSON.stringify(splitStateForSave(state).slim));
  damage(stored as never);
  replaceState(rehydrate(CURRENT_VERSION, stored));
  for (const each of state.songs) each.coverArt = COVER;
  goOnReading();
}

const dates = (name: string, value: unknown) => (name === 'date' ? new Date(String(value)) : value);

beforeEach(() => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  recordPage();
  setNeighbours({});
  useCareer(career({ songs: [song({ id: 7, coverArt: COVER })], cash: 100 }));
  processNextWeek();
});

test('a review that the phone has closed opens again as it was', () => {
  const before = weekSummary.value!;
  expect(before.top).toMatchObject({ id: 7, coverArt: COVER });
  openAgain();
  expect(weekSummary.value).toMatchObject(JSON.parse(JSON.stringify(before), dates));
});

test('a review that was read, or that was damaged, does not come back', () => {
  openAgain(({ unfinished }: { unfinished: { weekReview: { events: unknown }[] } }) => {
    unfinished.weekReview[0]!.events = [{ parts: 'x' }];
  });
  expect(weekSummary.value).toBeNull();

  processNextWeek();
  closeSummary();
  openAgain();
  expect(weekSummary.value).toBeNull();
});
