/*
 * Checks posting clips, the weekly follower growth, paid campaigns, the choice of sounds and the
 * profile's figures against a made-up career. Each test first puts a career in place with
 * `useCareer`, then acts through the app's own functions and reads the outcome from the global
 * `state` or from the recorded toasts. Dice are replaced by a fixed or seeded source, so that
 * exact numbers can be expected. `post` and `live` set the dice themselves.
 */
import { afterEach, beforeEach, describe, expect, it, test } from 'vitest';
import { career, type PageRecord, recordPage, song, useCareer } from '../../../testing/careers';
import { seededChance, setChance } from '../../core/chance';
import type { Career } from '../../core/record/career';
import type { ClipTokVideo } from '../../core/record/social';
import { state } from '../../core/state';
import { startAppsWeek } from '../../sim/week/apps-week';
import { newWeek } from '../../sim/week/week';
import { deleteAllClips, isVerified, soundCounter } from './account';
import { runTikTokCampaign } from './campaign/campaign';
import { followOnClipTok, watchClips } from './its-week';
import { type ClipDraft, draft, newClip, withSign } from './making/draft';
import { publishTikTok } from './making/publish';
import { clipAudioSongs, soundsFor } from './making/sounds';
import { chanceToGoViral } from './making/worth';

/**
 * Recorded anew for each test, so toasts of an earlier test can't be counted in a later one.
 */
let page: PageRecord;
beforeEach(() => {
  page = recordPage();
});
// The dice are global. Without this, the fixed luck of one test would carry over into the next.
afterEach(() => setChance(Math.random));

/**
 * Publishing is refused without a photo, so `post` supplies one. A test can take it away again
 * with `cover: null`, because its own fields are spread last.
 */
const COVER = { cover: 'sea.jpg' };

/** Posts a clip. Every dice roll comes out as `luck`, from 0 to 1. */
function post(fields: Partial<ClipDraft> = {}, luck = 0.5): ClipTokVideo {
  // The luck stays fixed after the clip is posted, until the test ends or sets another.
  setChance(() => luck);
  draft.set({ ...newClip(), ...COVER, ...fields });
  return publishTikTok()!;
}

describe('a clip', () => {
  // The columns are the name, the career, the clip's direction, the expected views and the
  // followers before the clip's own gain. The first comes to 3,470 × 1.07 × 1.08, rounded down to
  // 4,009. The star begins with 10,000 followers, but the gain is expected on top of 180,000.
  it.each([
    ['nobody', {}, {}, Math.floor((700 + 900 + 34 * 55) * 1.07 * 1.08), 0],
    [
      'a star with a dance',
      { fans: 1_000_000, cliptokFollowers: 10_000, buzz: 990 },
      { concept: 'Dance', visualStyle: 'High energy' },
      Math.floor((700 + 0.045 * 180_000 + 28_000 + 2_700 + 34 * 55) * 1.07 * 1.16 * 1.13),
      180_000,
    ],
  ] as const)('of %s', (_who, fields, direction, views, followers) => {
    useCareer(career(fields));
    const clip = post(direction);
    expect(clip.views).toBe(views);
    expect(clip).toMatchObject({ sound: 'Original Sound', hashtags: ['#fyp'], songId: null });
    expect(state.cliptokFollowers).toBe(followers + clip.followerGain!);
    expect(state).toMatchObject({ ghostingWeeks: 0 });
  });

  // Compares the share of viral clips in 20,000 with the chance that was worked out beforehand.
  // The seed makes every run roll the same dice.
  it('goes viral as often as its chance says', () => {
    setChance(seededChance(4));
    let viral = 0;
    const hit = song({ quality: 90, coverArt: 'a.jpg' });
    useCareer(career({ songs: [hit], buzz: 5_000 }));
    const expected = chanceToGoViral(hit);
    for (let clip = 0; clip < 20_000; clip++) {
      // Clips and buzz are put back before each post, so that earlier rounds don't shift the
      // chance away from `expected`.
      state.tiktokVideos = [];
      state.buzz = 5_000;
      draft.set({ ...newClip(hit.id), ...COVER });
      publishTikTok();
      if (page.toasts.pop()?.title === 'Viral Clip!') viral += 1;
    }
    // The lower bound keeps the comparison meaningful. At a chance of 0.013 some 260 clips go
    // viral, with a usual scatter of about 16, or 6%, which fits well within the 15% allowed
    // below.
    expect(expected).toBeGreaterThan(0.013);
    expect(viral / 20_000 / expected).toBeGreaterThan(0.85);
    expect(viral / 20_000 / expected).toBeLessThan(1.15);
  });

  // The released song gains streams at once, while the unreleased one stays at 0 and gains demand
  // and promotion budget instead.
  it('lifts a song that is out, and makes people wait for one that is not', () => {
    const [out, secret] = [
      song({ streams: 100, weeklyStreams: 1e6 }),
      song({ status: 'unreleased', coverArt: 'b.jpg' }),
    ];
    useCareer(career({ songs: [out, secret], fans: 50_000, careerLevel: 8 }));
    const clip = post({ songId: out.id, style: 'promote' });
    expect(clip).toMatchObject({ cover: 'sea.jpg', sound: `${out.title} - Vera Lune`, songId: out.id });
    // Streams per view grow with quality: a song of quality 80 gets 0.0025 + 0.0016 = 0.0041, so
    // 10,000 views would bring 41.
    expect(out.streams).toBe(100 + Math.floor(clip.views * (0.0025 + out.quality / 50_000)));
    expect(out.postReleaseCampaigns).toEqual([]);
    expect(out).toMatchObject({ cliptokPosts: 1, tiktokChallengeCount: 1, promotionCounts: { cliptok: 1 } });

    state.week += 1;
    post({ songId: secret.id, style: 'promote' });
    expect(secret).toMatchObject({ streams: 0, promotionBudget: 800, postReleaseCampaigns: [] });
    expect(secret.preReleaseDemand).toBeGreaterThan(0);
    // The hype is the second part of the toast's text, after the first dot. Both kinds of song
    // earn the same.
    expect(page.toasts.map(({ message }) => message?.split(' · ')[1])).toEqual(['+500 hype', '+500 hype']);
  });

  // The song's large weekly streams must not multiply what a clip brings. At 0.0041 streams per
  // view, 80 to 110 streams stand for roughly 19,500 to 26,800 views.
  it('brings some 95 streams, not 84,000, for a song with 300,000 a week', () => {
    const hit = song({ quality: 80, weeklyStreams: 300_000, streams: 0 });
    useCareer(career({ songs: [hit], fans: 200_000, buzz: 900, careerLevel: 8 }));
    post({ songId: hit.id, style: 'promote' });
    expect(hit.streams).toBeGreaterThan(80);
    expect(hit.streams).toBeLessThan(110);
  });

  // Fans, buzz and followers are cleared before each post because a clip raises them and they
  // would change the views. What remains is the number of clips already posted in the week, which
  // must make no difference.
  it('finds as many people as the first, also as the tenth of a week', () => {
    useCareer(career());
    const views = Array.from({ length: 10 }, () => {
      Object.assign(state, { fans: 0, buzz: 0, cliptokFollowers: 0 });
      return post().views;
    });
    expect(new Set(views).size).toBe(1);
  });

  it('has the sound of its style if it has no song', () => {
    useCareer(career());
    expect(post({ style: 'duet' }).sound).toBe('Viral Hit - FamousCreator');
  });

  // The table gives the message, the clip's fields and the career's. Song 99 isn't in the career,
  // and the energy is one short of the 10 needed, with infinite energy switched off so that it
  // counts.
  it.each<[string, Partial<ClipDraft>, Partial<Career>]>([
    ['Choose and crop a photo first.', { cover: null }, {}],
    ['Choose a song to promote.', { style: 'promote' }, {}],
    ['That song is no longer available. Choose it again.', { style: 'promote', songId: 99 }, {}],
    [
      'Need 10 energy. Nothing was posted.',
      {},
      { energy: 9, settings: { ...career().settings, mogulInfiniteEnergy: false } },
    ],
  ])('is refused: %s', (why, fields, given) => {
    // A refusal must come before anything is changed: no clip, buzz or followers, and the draft is
    // still there to be corrected.
    useCareer(career(given));
    expect(() => post(fields)).toThrow(why);
    expect(state).toMatchObject({ tiktokVideos: [], buzz: 0, cliptokFollowers: 0 });
    expect(draft.value, 'what was made').not.toBeNull();
  });
});

// With 10,000 fans, both a first clip and a week of streams must leave at least 12,000 followers.
describe('followers', () => {
  it.each([
    ['the first clip', () => post()],
    ['a week that brings some', () => live(4e6)],
  ])('are never fewer than the profile has shown: %s', (_what, act) => {
    useCareer(career({ fans: 10_000 }));
    act();
    expect(state.cliptokFollowers).toBeGreaterThanOrEqual(12_000);
  });
});

/** Lets a week pass in the app. The artist's songs are streamed this often in it. */
function live(totalWeeklyStreams: number, luck = 0.5) {
  // The three steps share one `week` object, which is returned so that a test can read what they
  // added up, such as `socialEarnings`.
  setChance(() => luck);
  const week = { ...newWeek(), totalWeeklyStreams, calcClipTokFollowers: state.cliptokFollowers };
  startAppsWeek(week);
  followOnClipTok(week);
  watchClips(week);
  return week;
}

describe('the week', () => {
  it('brings followers and ad money for each clip', () => {
    // No song is streamed, so the difference between the two careers comes from the clips alone.
    // The gains are taken out before the next round replaces the career.
    const [one, eight] = [1, 8].map((clips) => {
      useCareer(career({ week: 20, cliptokFollowers: 1e6 }));
      state.tiktokVideos = Array.from({ length: clips }, (_, id) => ({ ...clipOf(), id }));
      const { socialEarnings } = live(0);
      return { followers: state.cliptokFollowers - 1e6, socialEarnings };
    });
    // Seven more clips bring 300 followers each. `toBeCloseTo(8, 0)` accepts a ratio less than 0.5
    // away from 8.
    expect(eight!.followers - one!.followers).toBe(7 * 300);
    expect(eight!.socialEarnings / one!.socialEarnings).toBeCloseTo(8, 0);
  });
});

/** A clip of this week that nobody has seen yet. */
function clipOf(): ClipTokVideo {
  // Reads the current week, so a career must be in place first. The cast hides that the other
  // fields, such as the id, are absent.
  const clip = { releasedWeek: state.week, views: 0, likes: 0, comments: 0, shares: 0 };
  return clip as ClipTokVideo;
}

describe('a paid campaign', () => {
  // Luck below 0.4 is a flop. At 0.5 the reach is multiplied by 1.25: 375,000 views, 18 fans and
  // 3,750 streams, of which 40%, or 1,500, are on Spotify. At 0.3 the flop gets 0.095 of the
  // reach, 28,500 views, hence 1 fan and no streams.
  it.each([
    ['catches on', 0.5, 18, 3_750, 1_500],
    ['is a sensation', 0.9999, 29, 5_999, 2_399],
    ['flops', 0.3, 1, 0, 0],
  ])('%s', (_how, luck, fans, streams, spotify) => {
    const hit = song({ streams: 0 });
    useCareer(career({ songs: [hit], cash: 20_000, careerLevel: 8 }));
    setChance(() => luck);
    runTikTokCampaign(hit.id, 'mega');
    expect(state).toMatchObject({ cash: 0, fans, buzz: 0 });
    expect([hit.streams, hit.platStreams.spotify]).toEqual([streams, spotify]);
    expect(() => runTikTokCampaign(hit.id, 'micro')).toThrow('Campaign already run.');
  });

  // One dollar short of 1,000. The payment is refused before the result is applied, so cash and
  // fans stay as they were.
  it('is refused to who cannot pay', () => {
    useCareer(career({ songs: [song()], cash: 999 }));
    expect(() => runTikTokCampaign(state.songs[0]!.id, 'micro')).toThrow('Need $1.0K');
    expect(state).toMatchObject({ cash: 999, fans: 0 });
  });
});

// Week 9 comes before week 3, and the unreleased song goes last. The scheduled and the delisted
// one are left out. The search for a genre ignores case and outer spaces.
test('songs to film to: what came out last comes first, and nothing that is planned or gone', () => {
  const songs = [
    song({ id: 1, releasedWeek: 3, genre: 'Afropop' }),
    song({ id: 2, status: 'unreleased' }),
    song({ id: 3, status: 'scheduled' }),
    song({ id: 4, status: 'delisted' }),
    song({ id: 5, releasedWeek: 9, genre: 'Rock' }),
  ];
  useCareer(career({ songs }));
  expect(clipAudioSongs().map(({ id }) => id)).toEqual([5, 1, 2]);
  expect(soundsFor(' afroPOP ').map(({ id }) => id)).toEqual([1]);
});

// The columns are the text, the sign, the start and end of the selection, the new text and the
// place of the cursor, right after the sign. A space is put in before the sign only where one is
// missing, and selected text is replaced: `old`, from 3 to 6, gives way to `#`.
test.each([
  ['', '#', 0, 0, '#', 1],
  ['so', '#', 2, 2, 'so #', 4],
  ['so ', '@', 3, 3, 'so @', 4],
  ['so old here', '#', 3, 6, 'so # here', 4],
] as const)('a sign in "%s"', (text, sign, from, to, written, place) => {
  expect(withSign(text, sign, from, to)).toEqual([written, place]);
});

test('what the profile says', () => {
  // Three clips have `tide` in their sound, whatever the case. The estimate is 3 + (500,000 ×
  // 0.0008 + 20,000 × 0.002 + 3 × 12) = 3 + 476 = 479. Buzz of 999 is one too few for the tick.
  const hit = song({ title: 'Tide', streams: 500_000 });
  const clips = [1, 2, 3].map((id) => ({ id, sound: 'Glass TIDE - Vera' }) as ClipTokVideo);
  useCareer(career({ fans: 1e6, buzz: 999, cliptokFollowers: 20_000, songs: [hit], tiktokVideos: clips }));
  expect([isVerified(), soundCounter()(hit)]).toEqual([false, 479]);
  state.buzz = 1_000;
  expect(isVerified()).toBe(true);
  deleteAllClips();
  expect(state).toMatchObject({ tiktokVideos: [], cliptokFollowers: 20_000 });
});
