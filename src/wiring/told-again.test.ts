import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { useCareer } from '../../testing/careers';
import { neverIdle } from '../../testing/never-idle';
import { richCareer } from '../../testing/showcase';
import { onCareerShown } from '../boot/load-career';
import { changeDraft } from '../boot/new-career/draft';
import { finishCreation } from '../boot/new-career/launch';
import { WEEKS_A_YEAR } from '../core/calendar';
import { seeded, setChance } from '../core/chance';
import { setPage } from '../core/page';
import { state } from '../core/state';
import { viewOf } from '../shell/features';
import { onSummaryClosed } from '../sim/week/end-of-week';
import { processNextWeek } from '../sim/week/play-week';
import { markRead } from '../sim/week/unread-review';
import './week';
import './features';
import './first-week';
import './load';
import './lost-songs';
import './release';

/** The week's review tells this, too, and that opens again by itself. */
const IN_REVIEW = ['releaseSuccessful', 'assetSeized'];
/** World keeps leading to the festival. */
const IN_WORLD = ['fesOpenHub'];

const PATIENCE_MS = 1_000;
/** By then, a card counts as read. */
const READ_MS = 5_000;

let opened: string[] = [];

beforeAll(() => {
  vi.useFakeTimers({ now: new Date(2030, 0, 1) });
  vi.spyOn(console, 'info').mockImplementation(() => {});
  neverIdle();
  setChance(seeded('told once more'));
  setPage({ open: (...[screen]) => void opened.push(screen) });
});
afterAll(() => {
  setChance(Math.random);
  vi.useRealTimers();
});

/** The cards that open by themselves because of this. The game returns to views anyway. */
function cardsAfter(act: () => unknown): string[] {
  opened = [];
  act();
  vi.advanceTimersByTime(PATIENCE_MS);
  return opened.filter((screen) => !viewOf(screen) && ![...IN_REVIEW, ...IN_WORLD].includes(screen));
}

test('what opens by itself in a week opens again if the game is closed then', {
  timeout: 300_000,
}, () => {
  changeDraft({ name: 'Ida Marlow', fanbaseName: 'Tides', difficulty: 'normal', lifespan: 'natural' });
  finishCreation();
  // Whoever has entered a show is invited to it, whatever luck decides.
  useCareer({ ...richCareer(), settings: { autoSubmitAwards: true } });
  const told = new Set<string>();
  for (let week = 1; week <= 2 * WEEKS_A_YEAR; week++) {
    const cards = cardsAfter(() => {
      processNextWeek();
      markRead();
      onSummaryClosed.run();
    });
    if (cards.length === 0) continue;
    for (const card of cards) told.add(card);
    useCareer(structuredClone(state));
    const again = cardsAfter(() => onCareerShown.run());
    const lost = cards.filter((card) => !again.includes(card));
    expect(lost, 'List questions in wiring/questions.ts, and tell news with `tellForSure`').toEqual([]);
    vi.advanceTimersByTime(READ_MS);
  }
  expect(told.size).toBeGreaterThan(0);
});
