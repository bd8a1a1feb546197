/*
 * Tests the repairs of loaded careers, through the two entry points that run them in their fixed
 * order. Each test puts a career into the shared `state`, usually with one repair mark missing,
 * runs the repairs and reads the results back from `state` or from the objects it passed in. The
 * last tests cover what holds for the repairs together: a second run changes nothing, and a
 * failure is marked as done or left for another try.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { career, project, song, useCareer } from '../../../testing/careers';
import { othersOn } from '../../common/credits';
import type { Career, RepairMarks } from '../../core/record/career';
import type { MusicVideo } from '../../core/record/catalogue';
import type { Song } from '../../core/record/song';
import type { AwardWin } from '../../core/record/stage';
import { makeTour } from '../../core/record/tour';
import type { TourStop } from '../../core/record/tour-stop';
import { state } from '../../core/state';
import { startingCareer } from '../new-career/starting-career';
import { NOTHING_TO_REPAIR, repairFreeCareer, repairOldCareer } from './repair-old-career';

// Several repairs log to the console when they finish, which would clutter the test output.
beforeEach(() => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
});

/** A career with all repairs done except the one being tested. */
function lacking(mark: keyof RepairMarks | null, fields: Partial<Career>): Career {
  // An undefined mark counts as not done, so just that repair runs next to the unmarked ones. With
  // null, nothing is spread and all marks stay set. The fields come last and win over both.
  return useCareer(career({ ...NOTHING_TO_REPAIR, ...(mark && { [mark]: undefined }), ...fields }));
}

const video = (views: number, fields: Partial<MusicVideo> = {}) =>
  ({ id: 1, title: 'Video', views, likes: 0, comments: [], ...fields }) as MusicVideo;
const win = (fields: Partial<AwardWin>): AwardWin => ({
  id: 'grammy',
  uniqueId: 1,
  year: 2024,
  category: 'Song of the Year',
  title: 'Glass Tide',
  img: null,
  ...fields,
});

test('inflated views come down, and likes and subscribers follow them', () => {
  // The cap is at its minimum of 2,000,000 here. 10,000,000 is five times that, so the views
  // become 2,000,000 × (1 + log10 5), about 3.4 million. The other two videos lie below the cap
  // and keep their views, but their likes are still counted anew.
  lacking('_ytFixV1', {
    videos: [video(10_000_000), video(0), video(1000)],
    ytSubscribers: 10,
  });
  repairOldCareer();
  const deflated = Math.floor(2_000_000 * (1 + Math.log10(5)));
  expect(state.videos.map(({ views }) => views)).toEqual([deflated, 0, 1000]);
  expect(state.videos.map(({ likes }) => likes)).toEqual([Math.floor(deflated * 0.05), 0, 50]);
  expect(state.ytSubscribers).toBe(Math.floor((deflated + 1000) * 0.015));
});

// The first player's name contains the separator itself, and the second is the beginning of a
// guest's name. Removing the player by a plain split or a plain text search would damage either
// list.
test.each([
  ['Nova, the First', 'Ada', 'Bo'],
  ['Ed', 'Ada', 'Eddie'],
])('the guests of %s on a label compilation are no longer one person', (name, leader, other) => {
  const joint = { jointAlbum: true, jointAlbumName: 'Label Mates' };
  const guests = [leader, other].map((guest) => ({ name: guest, price: 0 }));
  const joined = { name: `${other}, ${name}` };
  lacking(null, {
    name,
    songs: [
      song({ ...joint, collabArtist: { name: `${leader}, ${other}` }, collabs: guests }),
      song({ ...joint, isFeature: true, mainArtist: leader, collabArtist: joined }),
      song({ ...joint, collabArtist: { name: 'Cy' }, collabs: [{ name: 'Cy', price: 0 }] }),
    ],
  });
  repairOldCareer();
  // This repair has no mark and runs at every load. The second run must find the leader's name
  // already standing alone and leave the song as it is.
  repairOldCareer();
  expect(state.songs.map(othersOn)).toEqual([[leader, other], [leader, other], ['Cy']]);
});

test('the second look at the videos lowers neither views nor subscribers', () => {
  // This mark only recounts likes and subscribers. 1.5% of the views would be 150,000 subscribers,
  // so the larger stored number stays.
  lacking('_ytFixV2', { videos: [video(10_000_000)], ytSubscribers: 999_999 });
  repairOldCareer();
  expect(state.videos[0]).toMatchObject({ views: 10_000_000, likes: 500_000 });
  expect(state.ytSubscribers).toBe(999_999);
});

test('the followers that the screens showed become real, and lost views are shared out', () => {
  // The fans give 800, 600 and 1,100 followers, but 600 loses to the stored 5,000. For
  // subscribers, the best week's 700 beats the 380 estimated from fans. The 1,000 lost views are
  // divided by the videos still left, 1000 / 3, 667 / 2 and 334 / 1, so that rounding loses none.
  lacking('_socialCounterRepairV1', {
    fans: 1000,
    chirpFollowers: 5000,
    videos: [video(0), video(0), video(0)],
    ytAnalyticsHistory: [
      { week: 1, views: 1000, revenue: 0, subs: 700 },
      { week: 2, views: 0, revenue: 0, subs: 0 },
    ],
  });
  repairOldCareer();
  expect(state).toMatchObject({ instapicFollowers: 800, chirpFollowers: 5000, cliptokFollowers: 1100 });
  expect(state.ytSubscribers).toBe(700);
  expect(state.videos.map(({ views, likes }) => [views, likes])).toEqual([
    [333, 16],
    [333, 16],
    [334, 16],
  ]);
});

test('a song that is no flop any more keeps its streams; one that could not be judged anew is capped', () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  // A function, because the repairs change the song in place and the second half needs a fresh
  // one.
  const hit = () => song({ releaseEvent: 'flop', streams: 25_000_000 });
  lacking('_flopRecapV1', { week: 10, songs: [hit()] });
  repairOldCareer();
  // The songs are tagged anew before flops are capped, so this one is no longer a flop when the
  // cap looks at it.
  expect(state.songs[0]).toMatchObject({ releaseEvent: 'normal', streams: 25_000_000 });

  // The frozen song can't be written to. The hit after it keeps its old tag, and the cap applies.
  lacking('_flopRecapV1', { week: 10, songs: [Object.freeze(song()), hit()] });
  repairOldCareer();
  expect(state.songs[1]).toMatchObject({ streams: 10_000_000, platStreams: { spotify: 4_600_000 } });
});

test('a catalogue beyond its level is revalued', () => {
  // The weekly ceiling that the test expects for this career. Thirty weeks of it make 4,320,000,
  // which is above the minimum lifetime cap of 2,000,000.
  const weeklyCap = 144_000;
  const lifetimeCap = weeklyCap * 30;
  const inflated = song({ streams: lifetimeCap * 100, weeklyStreams: 1e9, debutStreams: 1e9 });
  const modest = song({ streams: 1000, weeklyStreams: 100, debutStreams: weeklyCap });
  const unreleased = song({ status: 'unreleased', streams: 1e12 });
  lacking('_revaluedV2', { songs: [inflated, modest, unreleased] });
  repairOldCareer();
  // A hundred times the cap has a logarithm of 2, which gives cap × (1 + 2).
  expect(inflated.streams).toBe(lifetimeCap * 3);
  expect(Object.values(inflated.platStreams).reduce((sum, part) => sum + part)).toBe(inflated.streams);
  // The new weekly and debut figures are drawn at random, so only their range can be checked.
  for (const [figure, most] of [
    [inflated.weeklyStreams, 0.9],
    [inflated.debutStreams, 1],
  ] as const) {
    expect(figure).toBeGreaterThanOrEqual(Math.floor(weeklyCap * 0.6));
    expect(figure).toBeLessThanOrEqual(weeklyCap * most);
  }
  expect(modest).toMatchObject({ streams: 1000, weeklyStreams: 100, debutStreams: weeklyCap });
  expect(unreleased.streams).toBe(1e12);
});

test('opening a new career changes no figure, however far above its level a forced hit lies', () => {
  const forced = { streams: 60_080_910, weeklyStreams: 12_770_821, debutStreams: 29_024_595 };
  const videos = [video(90_000_000)];
  // A starting career has all marks set. The likes staying at 0 shows that not even the recount
  // ran.
  useCareer({ ...startingCareer(1), name: 'Ida Vale', week: 4, songs: [song(forced)], videos });
  repairOldCareer();
  repairFreeCareer();
  expect(state.songs[0]).toMatchObject(forced);
  expect(state.videos[0]).toMatchObject({ views: 90_000_000, likes: 0 });

  const _forceHitMomentum: Song['_forceHitMomentum'] = {
    version: 1,
    kind: 'song',
    releaseWeek: 1,
    debutStreams: forced.debutStreams,
    weeklyTargets: [],
  };
  // Here the revaluation does run, and `_forceHitMomentum` alone makes it pass over the song.
  lacking('_revaluedV2', { songs: [song({ ...forced, _forceHitMomentum })] });
  repairOldCareer();
  expect(state.songs[0]).toMatchObject(forced);
});

test('awards find the work they were for', () => {
  // Both works share one title, so only the award's category can tell them apart.
  const [single, album] = [song({ title: 'Glass Tide' }), project({ title: 'Glass Tide' })];
  lacking(null, {
    songs: [single],
    projects: [album],
    myAwards: [
      win({}),
      win({ category: 'Album of the Year' }),
      win({ id: 'vma', category: 'Video of the Year' }),
      win({ category: 'Best New Artist' }),
      win({ id: 'golden_reel', category: 'Best Picture' }),
      win({ workId: 77, workType: 'song' }),
    ],
  });
  repairOldCareer();
  // The video award stays unlinked, because its kind is known and there is no such video. The next
  // two name no kind of work and take the first match, the song. The last keeps its id, although
  // no work here needs to have it.
  expect(state.myAwards.map(({ workId, workType }) => [workId, workType])).toEqual([
    [single.id, 'song'],
    [album.id, 'project'],
    [undefined, undefined],
    [single.id, 'song'],
    [single.id, 'song'],
    [77, 'song'],
  ]);
});

test('a tour goes on at its first date that is neither played nor cancelled', () => {
  const stop = (status: TourStop['status'], performed = false) => ({ status, performed }) as TourStop;
  const schedule = [stop('completed'), stop('scheduled', true), stop('cancelled'), stop('scheduled')];
  lacking(null, { tour: makeTour({ schedule }) });
  repairFreeCareer();
  expect(state.tour).toMatchObject({ currentStopIndex: 3, totalStops: 4 });
});

test('weekly and total streams agree after the sync', () => {
  // At an age of 10 weeks a song keeps 88% a week, so about 33,420 weekly streams are expected.
  // Zero is less than a tenth of that and gets replaced. The other song has no total, which is
  // estimated from its weekly streams.
  const quiet = song({ releasedWeek: 10, streams: 1_000_000, weeklyStreams: 0 });
  const uncounted = song({ releasedWeek: 10, streams: 0, weeklyStreams: 5000 });
  lacking('_streamsMigrated', { week: 20, songs: [quiet, uncounted] });
  repairFreeCareer();
  expect(quiet.weeklyStreams).toBe(Math.floor(1_000_000 * 0.12 * 0.88 ** 10));
  expect(quiet.platStreams).toMatchObject({
    spotify: 400_000,
    apple: 200_000,
    pulse: 150_000,
    tidal: 200_000,
  });
  expect(uncounted.streams).toBe(Math.floor((5000 * 10) / 0.12));
});

test('opening a career again changes nothing more', () => {
  useCareer(
    career({
      week: 30,
      fans: 5000,
      videos: [video(90_000_000), video(0)],
      songs: [song({ streams: 9e9, weeklyStreams: 9e9, debutStreams: 9e9 }), song({ streams: 400 })],
      myAwards: ['vma'] as unknown as AwardWin[],
      tour: makeTour({}),
    }),
  );
  repairOldCareer();
  repairFreeCareer();
  // A copy is needed, because the repairs change `state` itself and it would otherwise be compared
  // with itself.
  const once = structuredClone(state);
  expect(once).toMatchObject(NOTHING_TO_REPAIR);
  repairOldCareer();
  repairFreeCareer();
  expect(state).toEqual(once);
});

test('a repair that failed is not tried again, except for the stream sync', () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  // Writing to a frozen object throws in a module, even if the value stays the same.
  lacking('_ytFixV1', { videos: [Object.freeze(video(5))] });
  repairOldCareer();
  expect(warn).toHaveBeenCalledWith('VidTube de-inflation skipped:', expect.any(TypeError));
  expect(state._ytFixV1).toBe(true);

  lacking('_streamsMigrated', { songs: [Object.freeze(song({ streams: 10 }))] });
  // The sync isn't wrapped by a catch, and its mark is set last, so the error gets out and the
  // mark stays unset.
  expect(repairFreeCareer).toThrow(TypeError);
  expect(state._streamsMigrated).toBeUndefined();
});
