/*
 * Checks that the first-week forecast for an album agrees with what the simulation then produces,
 * even when the artist's level changes in between. Each case builds a career, takes the forecast,
 * then plays week by week until the album's songs have weekly streams. The level reached and the
 * ratio of real to foretold streams are compared at the end.
 */
import { afterEach, expect, test } from 'vitest';
import { project, recordPage, song, useCareer } from '../../testing/careers';
import { newCareer } from '../../testing/showcase';
import { forgetMeasured } from '../career/levels/evaluate';
import { checkCareerLevelUp } from '../career/levels/level-up';
import { seededChance, setChance } from '../core/chance';
import { state } from '../core/state';
import { firstWeekOutlook } from '../music/release/album/outlook';
import { scheduleAlbum } from '../music/release/album/plan-album';
import { confirmReleaseProject } from '../music/release/album/release-album';
import { processNextWeek } from '../sim/week/play-week';
import { rebuildWorldFromPacks } from '../world/charts/build-world';
import './release';
import './week';

// The seeded chance is global, so it would otherwise carry over into later tests.
afterEach(() => setChance(Math.random));

test.each<[who: string, fans: number, weeks: number, press: boolean, fixed: boolean, level: number]>([
  ['in 8 weeks opens as foretold if the artist reaches the next level before', 2_100, 8, false, false, 1],
  ['in 8 weeks opens as foretold if the artist is still far from it', 300, 8, false, false, 0],
  ['in 8 weeks opens as foretold if the artist has fixed the level', 2_100, 8, false, true, 0],
  ['today opens as foretold if its press run pays off with a level', 600, 0, true, false, 1],
])('an album that comes out %s', (_who, fans, weeks, press, fixed, level) => {
  recordPage();
  setChance(seededChance(5));
  const album = project({ type: 'EP', coverArt: 'cover' });
  const known = Array.from({ length: 3 }, () =>
    song({ releasedWeek: 12, streams: 60_000, weeklyStreams: 12_000, debutStreams: 4_000 }),
  );
  const coming = Array.from({ length: 5 }, () => song({ status: 'unreleased', project: album.id }));
  useCareer({
    ...newCareer(),
    ...{ week: 15, fans, buzz: 300, cash: 20_000, otherGigs: 1, listeners: 15_000, _fanCatchupDone: true },
    songs: [...known, ...coming],
    projects: [album],
  });
  // The first and third cases differ only in this: 2,100 fans lead to level 1 there, but the level
  // stays 0 here.
  if (fixed) Object.assign(state.settings, { mogulCareerOverride: true, mogulCareerLevel: 0 });
  rebuildWorldFromPacks();
  album.promoSettings.press = press;
  if (weeks > 0) scheduleAlbum(album.id, weeks);
  // Taken before the release and before any week is played, so the outcome can't leak into it.
  const foretold = firstWeekOutlook(album, { weeks });
  if (weeks === 0) confirmReleaseProject(album.id);

  const opening = () =>
    state.songs.reduce((sum, each) => sum + (each.project === album.id ? each.weeklyStreams : 0), 0);
  // Ends at the first week with streams. If none come within ten turns, the sum stays 0 and the
  // ratio below fails.
  for (let week = 0; week < 10 && opening() === 0; week++) {
    forgetMeasured();
    checkCareerLevelUp();
    processNextWeek();
  }
  expect(state.careerLevel).toBe(level);
  // With 10,000 foretold, an opening between 8,000 and 12,500 passes, both bounds excluded.
  expect(opening() / foretold).toBeGreaterThan(0.8);
  expect(opening() / foretold).toBeLessThan(1.25);
});
