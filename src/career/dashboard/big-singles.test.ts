/*
 * Tests the suggestions for singles and star guests through `nextSteps`, together with the album
 * step they have to fit in with. Each test puts a career in place and then changes the shared
 * `state` step by step, so later expectations depend on the lines before them.
 */
import { afterEach, expect, test } from 'vitest';
import { career, song, useCareer } from '../../../testing/careers';
import { seededChance, setChance } from '../../core/chance';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { freshSession } from '../../music/studio/new-session';
import { createSongFull } from '../../music/studio/record-song';
import { rebuildWorldFromPacks } from '../../world/charts/build-world';
import { updateCharts } from '../../world/charts/weekly-charts';
import { nextSteps } from './next-step';

// The test with a star replaces the source of chance, which would otherwise stay seeded for
// whatever runs after it.
afterEach(() => setChance(Math.random));

const KNOWN = { promotionBudget: 800, quality: 90 };
const waiting = (quality: number): Song => song({ ...KNOWN, quality, status: 'unreleased' });
const single = (releasedWeek: number, streams = 2_000_000): Song => song({ ...KNOWN, releasedWeek, streams });
/**
 * The steps are worked out again at each call, so a change to `state` shows in the next
 * expectation.
 */
const steps = () => [...nextSteps()];

test('a song that has to chart is the only new one of its EP, and singles come out to carry the next', () => {
  // The position matters below: `vault[1]` with 88 is the best and goes on the EP, `vault[3]` with
  // 50 is the weakest and becomes the single.
  const vault = [70, 88, 60, 50].map(waiting);
  const singles = [single(2), single(3)];
  useCareer(career({ week: 40, careerLevel: 6, cash: 400_000, songs: [...vault, ...singles] }));
  expect(steps()).toContainEqual(
    expect.objectContaining({
      what: 'make album',
      album: expect.objectContaining({
        albumType: 'EP',
        songs: [vault[1], ...singles].map((each) => each!.id),
      }),
    }),
  );
  // One earlier single is too few to carry an EP, and week 3 is long past in week 40, so another
  // single may come out.
  state.songs = [...vault, single(3)];
  expect(steps()).toContainEqual({ what: 'single', song: vault[3] });
  // Two singles at the same time would compete for listeners.
  state.songs = [...vault, single(39)];
  expect(steps().map(({ what }) => what)).not.toContain('single');
});

test('who needs a number one and can pay for it sings with a star, and that song comes out alone', () => {
  // The seed has to be set before the world and its charts are built, so that the same guest is
  // found in each run.
  setChance(seededChance(4));
  const songs = [single(2), single(3)];
  const fame = { fans: 6_000_000, buzz: 400_000, cash: 90_000_000 };
  useCareer(career({ ...fame, week: 40, careerLevel: 8, songs }));
  // A star is suggested only if the song would reach the tenth place of the latest chart, so there
  // has to be a chart first.
  rebuildWorldFromPacks();
  updateCharts();
  const star = () => steps().find((step) => step.what === 'star');
  const { guest } = star()!;
  // The limit for a chart position is a fifth of the cash, here 90,000,000 / 5 = 18,000,000.
  expect(guest.price).toBeLessThanOrEqual(state.cash / 5);

  createSongFull({
    ...freshSession(),
    title: 'Both of Us',
    collabs: [{ name: guest.name, price: guest.price }],
  });
  const [duet] = state.songs;
  duet!.quality = 90;
  expect(steps()).toContainEqual({ what: 'single', song: duet });
  // A recorded song with a guest holds back the next star, even before it is released.
  expect(star()).toBeUndefined();
  Object.assign(duet!, { status: 'released', releasedWeek: 40 });
  // Four weeks after the duet is too soon. At week 48 the gap is 48 - 40 = 8, which is no longer
  // below the limit of eight.
  state.week = 44;
  expect(star()).toBeUndefined();
  state.week = 48;
  expect(star()!.guest.name).not.toBe(guest.name);
  // A fifth of this is 60,000, and no star is expected for that.
  Object.assign(state, { cash: 300_000, difficulty: 'hard' });
  expect(star()).toBeUndefined();
});
