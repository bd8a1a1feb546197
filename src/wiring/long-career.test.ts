/*
 * Plays 480 weeks on each of four difficulties with a player who tries nearly everything. `live`
 * makes the week's random moves, `processNextWeek` moves the career on, and every 48 weeks
 * `figures` searches the whole state for impossible numbers. The size of the state is noted at the
 * same time, to see that it doesn't swell with the years. Chance is seeded, so a run that fails
 * can be repeated.
 */
import { afterAll, beforeEach, expect, test, vi } from 'vitest';
import { recordPage } from '../../testing/careers';
import { changeDraft } from '../boot/new-career/draft';
import { finishCreation } from '../boot/new-career/launch';
import {
  activeIntSession,
  answerInterview,
  isInterviewRunning,
  startInterview,
} from '../career/interviews/interview';
import { acceptInterview } from '../career/interviews/invitations';
import { chance, pick, seededChance, setChance, whole } from '../core/chance';
import { CHART_DATA } from '../core/chart-world';
import { showToast } from '../core/page';
import type { LeakAnswer } from '../core/record/leak';
import { makeProject } from '../core/record/project';
import { Refusal } from '../core/refusal';
import { state } from '../core/state';
import { acceptJob } from '../life/jobs/jobs';
import { ANSWERS } from '../music/leaks/answers';
import { leakToAnswer } from '../music/leaks/incidents';
import { respond } from '../music/leaks/respond';
import { launchDanceChallenge, newDance } from '../music/promotion/campaigns/dance';
import { launchSnippetCampaign, newSnippet } from '../music/promotion/campaigns/snippet';
import { dropBySurprise, scheduleAlbum } from '../music/release/album/plan-album';
import { albumReleaseEnablePresave } from '../music/release/album/pre-saves';
import { dropSingle, scheduleSingle } from '../music/release/plan-single';
import { creditOf, freshSession, ROSTERS } from '../music/studio/new-session';
import { STUDIO_TAKES, STUDIO_TOUCHES } from '../music/studio/options.data';
import { createSongFull } from '../music/studio/record-song';
import type { Session } from '../music/studio/session';
import { processNextWeek } from '../sim/week/play-week';
import './charts';
import './first-week';
import './release';
import './week';

/**
 * Ten years of 48 weeks, which gives ten checks.
 */
const WEEKS = 480;

beforeEach(() => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  recordPage();
  // Questions put through `confirm` are answered with yes, as nobody is there to click.
  vi.stubGlobal('confirm', () => true);
});
afterAll(() => {
  setChance(Math.random);
  vi.unstubAllGlobals();
});

/** Everything in the career that is a number, with the way to it. */
function* figures(value: unknown, path = ''): Generator<[path: string, figure: number]> {
  if (typeof value === 'number') yield [path, value];
  else if (value && typeof value === 'object' && !(value instanceof Date)) {
    // Lists are walked like objects, so a path reads `.songs.0.streams`. A value that contained
    // itself would never end here.
    for (const [key, part] of Object.entries(value)) yield* figures(part, `${path}.${key}`);
  }
}

/**
 * The pattern may match anywhere in the path, in either case. So `.chartHistory.hot100.0` is let
 * through because of `history`, with everything below it.
 */
const CAN_BE_NEGATIVE =
  /archive|cash|netWorth|amount|Diff|hypeChange|net|cut|history|profit|lastWeek|addedWeek/i;

const LEAK_ANSWERS = Object.keys(ANSWERS) as LeakAnswer[];

/** What a player tries, whether or not they can afford it. */
function live(): void {
  // A refusal ends the moves of this week, not the career: whatever stands below the refused call
  // is left out until the next week. Any other error is a fault and goes on to the test.
  try {
    if (!state.job) acceptJob(pick(state.availableJobs)?.id ?? '');
    if (chance(0.5)) createSongFull(randomSession());
    const song = pick(state.songs.filter(({ status }) => status === 'unreleased'));
    // The song is dropped in 40 of 100 cases. The second chance is taken only in the other 60, so
    // it is scheduled in 12 of 100.
    if (song && chance(0.4)) dropSingle(song.id, { digital: chance(0.5), physical: chance(0.3) });
    else if (song && chance(0.2)) scheduleSingle(song.id, whole(1, 12));
    if (chance(0.1)) planAlbum();
    const known = pick(state.songs);
    if (known && chance(0.2))
      launchDanceChallenge({ ...newDance(known), seed: chance(0.5) ? 'Micro' : 'Organic' });
    if (song && chance(0.2)) launchSnippetCampaign(newSnippet(song));
    giveInterview();
    const leak = leakToAnswer();
    if (leak && chance(0.8)) respond(leak.id, pick(LEAK_ANSWERS)!);
  } catch (thrown) {
    if (!(thrown instanceof Refusal)) throw thrown;
    showToast(thrown.title, thrown.message, 'error');
  }
}

/**
 * Accepts and starts one request and answers until no question is left, so no interview stays open
 * when the week is played.
 */
function giveInterview(): void {
  const request = pick(state.interviews.requests);
  if (!request) return;
  acceptInterview(request.id);
  startInterview(request.id);
  while (isInterviewRunning()) answerInterview(pick(activeIntSession.value!.question.answers));
}

/** What lies in the vault becomes an EP. */
function planAlbum(): void {
  // Takes up to seven songs that belong to no project, so that no song ends up on two albums. With
  // fewer than three there is no EP.
  const songs = state.songs.filter(({ status, project }) => status === 'unreleased' && !project).slice(0, 7);
  if (songs.length < 3) return;
  const title = `EP ${state.projects.length + 1}`;
  const album = makeProject({ title, type: 'EP', genre: 'Pop', coverArt: null });
  for (const song of songs) song.project = album.id;
  state.projects.unshift(album);
  if (chance(0.3)) dropBySurprise(album.id);
  scheduleAlbum(album.id, whole(1, 12));
  albumReleaseEnablePresave(album.id);
}

/**
 * Builds on a fresh session and fills in the credits, takes and touches by chance. The title
 * counts up with the songs, so it differs from one recording to the next.
 */
function randomSession(): Session {
  const hired = (kind: keyof typeof ROSTERS) => {
    // Nobody may cost more than a sixth of the cash: with 6,000 that is 1,000 each, so four hires
    // leave at least a third. If nobody is that cheap, the first of the roster is taken, whatever
    // the price.
    const affordable = ROSTERS[kind].filter(({ cost }) => cost <= state.cash / 6);
    return [creditOf(pick(affordable) ?? ROSTERS[kind][0]!)];
  };
  return {
    ...freshSession(),
    title: `Song ${state.songs.length + 1}`,
    credits: {
      writers: hired('writers'),
      beats: hired('beats'),
      composers: hired('composers'),
      mixers: hired('mixers'),
    },
    takes: pick(STUDIO_TAKES)?.id ?? 1,
    touches: STUDIO_TOUCHES.filter(() => chance(0.3)).map(({ id }) => id),
  };
}

test.each(['easy', 'normal', 'hard', 'extreme'] as const)(
  'ten years on %s',
  { timeout: 600_000 },
  (difficulty) => {
    // The seed is the length of the word: 4 for easy and hard, 6 for normal, 7 for extreme.
    setChance(seededChance(difficulty.length));
    changeDraft({ name: 'Ida Marlow', fanbaseName: 'Tides', difficulty, lifespan: 'natural' });
    finishCreation();
    // Clears any date of death that the creation has set, as the career has to last the full ten
    // years.
    state.deathDate = undefined;
    // Only watches: errors are still printed, and a single one fails the test at the end.
    const errors = vi.spyOn(console, 'error');

    const sizes: number[] = [];
    for (let week = 1; week <= WEEKS; week++) {
      live();
      // The message is put together after the week has been played, so it names the week that was
      // reached.
      expect(processNextWeek(), `week ${state.week}`).toBe(true);
      if (week % 48 !== 0) continue;
      // Wrong is what is NaN or infinite, and what is below zero on a path that the pattern
      // doesn't allow.
      const wrong = [...figures(state)].filter(
        ([path, figure]) => !Number.isFinite(figure) || (figure < 0 && !CAN_BE_NEGATIVE.test(path)),
      );
      expect(wrong.slice(0, 5), `after ${week} weeks`).toEqual([]);
      // Characters of JSON per song, with at least ten songs assumed so that a small catalogue
      // doesn't distort it. Entry 4 is the end of the fifth year and the last one that of the
      // tenth: growth from 2,000 to 2,300 passes, to 2,400 doesn't.
      sizes.push(JSON.stringify(state).length / Math.max(10, state.songs.length));
    }
    expect(errors.mock.calls).toEqual([]);
    // The career starts in week 1, so 480 weeks end in week 481.
    expect(state.week).toBe(WEEKS + 1);
    expect(state.songs.some(({ streams }) => streams > 0)).toBe(true);
    expect(state.leakIncidents.length).toBeGreaterThan(0);
    expect(state.interviews.archive.length).toBeGreaterThan(0);
    expect(state.projects.some(({ officialDebutStreams = 0 }) => officialDebutStreams > 0)).toBe(true);
    // A career grows with its catalogue, not with its weeks.
    expect(sizes.at(-1)! / sizes[4]!).toBeLessThan(1.2);
    expect(CHART_DATA.songs.length).toBeGreaterThanOrEqual(100);
  },
);
