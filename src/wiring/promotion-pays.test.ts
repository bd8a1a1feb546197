/*
 * Measures what promotion brings by playing the same year several times. One quiet year is the
 * baseline; each of the others adds one kind of promotion: snippets, a dance, a concert or a
 * video. The random numbers are seeded week by week, so subtracting the quiet year's streams
 * leaves the effect of the promotion alone. The years share the global state, so they have to run
 * one after another.
 */
import { afterAll, expect, test, vi } from 'vitest';
import { recordPage, song } from '../../testing/careers';
import { newVideo } from '../apps/vidtube/making/draft';
import { publishFullVideo } from '../apps/vidtube/making/publish';
import { changeDraft } from '../boot/new-career/draft';
import { finishCreation } from '../boot/new-career/launch';
import { seededChance, setChance } from '../core/chance';
import { state } from '../core/state';
import { allCampaigns } from '../music/promotion/campaigns/all-campaigns';
import { launchDanceChallenge, newDance } from '../music/promotion/campaigns/dance';
import { launchSnippetCampaign, newSnippet } from '../music/promotion/campaigns/snippet';
import { executeUnreleasedPromo } from '../music/promotion/paid-promo';
import { dropSingle } from '../music/release/plan-single';
import { processNextWeek } from '../sim/week/play-week';
import { lateWeeklyHooks } from '../sim/week/weekly-hooks';
import './week';
import './first-week';
import './release';

// Chance is global, so the seeded one must not outlive these tests.
afterAll(() => setChance(Math.random));

const RELEASE = 8;
const REVIVAL = 30;
const SHOW = 20;

/**
 * Plays a year with one single, with or without promotion. The luck of each week is always the same, so nothing else
 * differs.
 */
function year(promote: { before?: boolean; after?: boolean; show?: boolean; video?: boolean }) {
  // The draft and the seed have to be ready before `finishCreation`, which makes the career from
  // them. Every year then begins alike.
  changeDraft({ name: 'Ida Marlow', fanbaseName: 'Tides', difficulty: 'normal', lifespan: 'natural' });
  setChance(seededChance(1));
  finishCreation();
  // The lifespan is natural, so a death date could otherwise end the year early.
  Object.assign(state, { fans: 40_000, deathDate: undefined });
  const single = song({ title: 'Low Water', quality: 70, status: 'unreleased', artist: state.name });
  state.songs = [single];
  const weekly: number[] = [];
  for (let week = 1; week <= 52; week++) {
    setChance(seededChance(week));
    // Snippets go out in weeks 1, 3, 5 and 7, all before the release in week 8.
    if (promote.before && week < RELEASE && week % 2 === 1) launchSnippetCampaign(newSnippet(single));
    if (week === RELEASE) dropSingle(single.id, { digital: true, physical: false });
    if (promote.after && week === REVIVAL) launchDanceChallenge(newDance(single));
    if (promote.show && week === SHOW) executeUnreleasedPromo(single.id, 'concert');
    if (promote.video && week === SHOW) {
      state.cash += 5_000;
      publishFullVideo(newVideo({ songId: single.id, type: 'music_video', cover: 'salt.jpg' }));
    }
    // Promotion may draw random numbers of its own. Seeding again gives the week the same luck as
    // in the quiet year, however many were drawn.
    setChance(seededChance(1_000 + week));
    processNextWeek();
    weekly.push(single.weeklyStreams);
  }
  return {
    weekly,
    /** The plays that came between two weeks. */
    atOnce: single.streams - sum(weekly),
    debut: single.debutStreams,
    campaigns: allCampaigns(),
  };
}

/**
 * `year` uses this although it stands further up. That works because `year` is first called when
 * the test runs.
 */
const sum = (figures: readonly number[]): number => figures.reduce((total, figure) => total + figure, 0);

test('two artists who differ only in their promotion have different years', () => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  recordPage();
  // Otherwise, an old song could become popular by chance and look like the effect of promotion.
  lateWeeklyHooks.set([]);
  const quiet = year({});

  const teased = year({ before: true });
  expect(sum(teased.weekly.slice(0, RELEASE - 1)), 'streams of a song that is not out').toBe(0);
  expect(teased.debut).toBeGreaterThan(2 * quiet.debut);
  expect(sum(teased.weekly)).toBeGreaterThan(1.2 * sum(quiet.weekly));

  const revived = year({ after: true });
  // Index 0 is week 1, so week 30 is at index 29. The slices below hold weeks 1 to 29, the dance
  // in weeks 30 to 33, and weeks 34 to 52.
  const gained = revived.weekly.map((streams, index) => streams - quiet.weekly[index]!);
  const [before, during, after] = [
    gained.slice(0, REVIVAL - 1),
    gained.slice(REVIVAL - 1, REVIVAL + 3),
    gained.slice(REVIVAL + 3),
  ];
  expect(before.every((streams) => streams === 0)).toBe(true);
  expect(Math.min(...during)).toBeGreaterThan(1_000);
  const { status, streamsAdded } = revived.campaigns[0]!;
  expect(status).toBe('completed');
  // With 0 digits, the ratio may be off by less than 0.5, as the listeners won by the dance also
  // play the song.
  expect(sum(during) / streamsAdded!).toBeCloseTo(1, 0);
  // The fans and the buzz that it brought stay, and they play a few more songs.
  expect(Math.max(...after), 'a dance that nobody dances any more').toBeLessThan(0.05 * during.at(-1)!);

  const played = year({ show: true });
  const heard = played.weekly.map((streams, index) => streams - quiet.weekly[index]!);
  // The concert is played in week 20 but heard from week 21 on, so even its own week equals the
  // quiet one. Weeks 21 to 23 carry the gain, and all later weeks together stay below 5% of it.
  expect(heard.slice(0, SHOW).every((streams) => streams === 0)).toBe(true);
  const total = sum(heard.slice(SHOW, SHOW + 3));
  expect(total).toBeGreaterThan(1_000);
  expect(sum(heard.slice(SHOW + 3))).toBeLessThan(0.05 * total);

  const filmed = year({ video: true });
  const watched = filmed.weekly.map((streams, index) => streams - quiet.weekly[index]!);
  expect(watched.slice(0, SHOW - 1).every((streams) => streams === 0)).toBe(true);
  // In the quiet year, the weekly figures add up to all streams. Any surplus in the other year was
  // therefore added outside the weekly count.
  expect(quiet.atOnce).toBe(0);
  expect(filmed.atOnce, 'viewers who play the song').toBeGreaterThan(0);
});
