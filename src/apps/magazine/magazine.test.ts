/*
 * Tests the path of a cover from draft to print, followed by reposting, featuring and the live
 * preview. Each test starts with a recorded page and with chance fixed at its lowest value, which
 * is why the expected figures are exact. Most tests set up a career through artist and pass their
 * own render function to publishIssue, so no real picture is drawn. The draft lives outside the
 * career, and the tests change it through draftFor and changeDraft.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { career, project, recordPage, useCareer } from '../../../testing/careers';
import { atLuck, setChance } from '../../core/chance';
import type { Career } from '../../core/record/career';
import { Refusal } from '../../core/refusal';
import { state } from '../../core/state';
import { coverSuccess } from './cover-success';
import { livePreview } from './creator/preview';
import { changeDraft, draftFor, isPublishing } from './draft';
import { featureIssue, repostIssue } from './issues';
import { newsstand } from './newsstand';
import { publishIssue } from './publish-issue';

const COVER = 'data:image/jpeg;base64,cover';
const printed = async () => COVER;

let page: ReturnType<typeof recordPage>;
beforeEach(() => {
  page = recordPage();
  setChance(() => 0);
});
afterEach(() => {
  // Both replacements are global to this module's tests, so real chance and real timers have to
  // come back after each one.
  setChance(Math.random);
  vi.useRealTimers();
});

/** An artist without unlimited energy, so that each issue costs some. */
const artist = (fields: Partial<Career> = {}) =>
  useCareer(
    career({
      energy: 50,
      fans: 0,
      buzz: 0,
      week: 7,
      settings: { ...career().settings, mogulInfiniteEnergy: false },
      ...fields,
    }),
  );

test.each([
  ['nobody yet', {}, 1, 0, { score: 50, reach: 13_933, fansGained: 34, hype: 820 }],
  ['nobody, with luck', {}, 1, 0.9999, { score: 78 }],
  ['the whole world', { fans: 9e9 }, 1.9, 0.9999, { score: 99, reach: 180_000_000, fansGained: 626_400 }],
  ['figures that are none', { fans: Number.NaN, buzz: -5 }, 1, 0, { score: 50 }],
])('a cover of %s', (_who, fields, multi, luck, success) => {
  artist(fields);
  expect(atLuck(luck, () => coverSuccess(multi))).toMatchObject(success);
});

test('an issue is paid and told once its cover exists', async () => {
  const album = project({ title: 'Tides' });
  artist({ projects: [album] });
  draftFor('scene');
  changeDraft({ projectId: album.id });
  // Gets replaced by the resolver of the picture's promise, so the test decides when the drawing
  // is finished.
  let print = (_cover: string) => {};
  const publishing = publishIssue(() => new Promise((resolve) => (print = resolve)));
  // The first call has already set isPublishing by now, because an async function runs up to its
  // first await at once. This second call therefore returns without printing.
  const again = publishIssue(printed);
  await again;
  expect(isPublishing.value).toBe(true);
  // Nothing may be charged or announced while the picture is still pending.
  expect(state).toMatchObject({ energy: 50, fans: 0, magazineIssues: [], posts: [], instapicPosts: [] });

  print(COVER);
  await publishing;
  const [issue] = state.magazineIssues;
  const { mediaKey } = issue!;
  expect(issue).toMatchObject({
    publication: 'SCENE',
    headline: 'Vera Lune cover story',
    accent: '#f3d36a',
    cover: COVER,
    mediaKey: `magazine_${issue!.id}`,
    projectId: album.id,
    week: 7,
    score: 50,
  });
  // The shoot takes 20 of the 50 energy, and a hype of 820 gives 820 / 25 = 32.8, rounded down to
  // 32 buzz.
  expect(state).toMatchObject({ energy: 30, fans: 34, buzz: 32, magazineCovers: 1 });
  // The demand is 13,933 readers × 0.012 = 167.196, rounded down.
  expect(album).toMatchObject({ promoHype: 820, albumSocialDemand: 167 });
  // The press comes first although the player's post is added before it, since the newest post is
  // on top.
  expect(state.posts).toMatchObject([
    { user: 'Pop Zone', text: 'Vera Lune lands the new cover of SCENE.', postImg: COVER, mediaKey },
    {
      user: 'Vera Lune',
      text: 'Vera Lune covers SCENE: “Vera Lune cover story” — talking about Tides.',
      postImg: COVER,
      mediaKey,
    },
  ]);
  expect(state.instapicPosts).toMatchObject([{ img: COVER, mediaKey, likes: 975, isPlayer: true }]);
  expect(state.tiktokVideos).toMatchObject([{ cover: COVER, mediaKey, views: 8_638, duration: 18 }]);
  expect(page.toasts.at(-1)?.message).toBe('SCENE reached 13.9K readers · +34 fans.');
  expect(page.opened).toEqual([['openMagazineIssue', { id: issue!.id }]]);
  expect(newsstand()[0]).toMatchObject({ issue: { id: issue!.id } });
});

test('nothing happens without a cover or without energy, and the player may try again', async () => {
  artist();
  // A deep copy, because publishing changes the state in place and a mere reference would always
  // equal it.
  const before = structuredClone(state);
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  await expect(publishIssue(() => Promise.reject(new Error('no surface')))).rejects.toThrow(Refusal);
  expect(state).toEqual(before);
  expect(isPublishing.value).toBe(false);

  // One below the price, to check the limit itself.
  state.energy = 19;
  await expect(publishIssue(printed)).rejects.toThrow('You need 20 energy.');
  expect(state.magazineIssues).toEqual([]);
});

test('a plain photo is printed as it is; the player who posts nothing automatically leaves it to the press', async () => {
  artist({ chirpAutoPostOff: true });
  changeDraft({ isPlain: true, photo: 'data:image/jpeg;base64,photo' });
  // This render function rejects, so the test would fail if a plain photo were sent through the
  // drawing step.
  await publishIssue(() => Promise.reject(new Error('nothing to draw')));
  expect(state.magazineIssues[0]).toMatchObject({
    cover: 'data:image/jpeg;base64,photo',
    publication: 'SCENE',
  });
  // The missing masthead is what marks a plain photo in a stored issue.
  expect(state.magazineIssues[0]).not.toHaveProperty('masthead');
  expect(state.posts.map(({ user }) => user)).toEqual(['Pop Zone']);
  expect(page.opened).toEqual([['openMagazineHub']]);
});

test('the same magazine prints the player as often as they like, each time for as many new fans', async () => {
  artist({ energy: 100 });
  draftFor('scene');
  await publishIssue(printed);
  await publishIssue(printed);
  expect(state).toMatchObject({ energy: 60, magazineCovers: 2 });
  // Starts over with the same fans and buzz but with two issues already printed. The figures equal
  // those of a first cover, so earlier issues don't lower the success.
  artist({ magazineIssues: state.magazineIssues });
  expect(atLuck(0, () => coverSuccess(1))).toMatchObject({ reach: 13_933, fansGained: 34, hype: 820 });
  const talk = state.magazineIssues.map(({ id }) => {
    const before = state.buzz;
    repostIssue(id);
    return state.buzz - before;
  });
  // With the lowest chance, 13,933 × 0.08 gives 1,114 views, and 2 × log10(1,124) is about 6.1,
  // rounded down to 6.
  expect(talk).toEqual([6, 6]);
});

test('a cover is reposted once a week, and one of them is featured', async () => {
  artist({ energy: 100 });
  draftFor('scene');
  await publishIssue(printed);
  draftFor('noir');
  await publishIssue(printed);
  // The newest issue comes first, so the cover of NOIR is the second one printed.
  const [second, first] = state.magazineIssues;
  // Eight percent of 1,000 would be 80 views, which the minimum lifts to 300. The buzz is then 2 ×
  // log10(310), about 4.98, rounded down to 4.
  first!.reach = 1_000;
  const { buzz } = state;
  repostIssue(first!.id);
  expect(page.toasts.at(-1)?.message).toBe('300 people rediscovered this issue.');
  expect(state.buzz).toBe(buzz + 4);
  expect(state.posts[0]).toMatchObject({ postImg: COVER, mediaKey: first!.mediaKey });
  repostIssue(first!.id);
  expect(page.toasts.at(-1)?.title).toBe('Already Shared');
  state.week += 1;
  repostIssue(first!.id);
  expect(first).toMatchObject({ reposts: 2, repostWeek7: true, repostWeek8: true });

  featureIssue(first!.id);
  featureIssue(second!.id);
  expect(state.magazineIssues.map(({ featured }) => featured)).toEqual([true, false]);
  expect(state.featuredMagazineIssueId).toBe(second!.id);
});

test('the preview draws once for quick changes and shows only the newest drawing', async () => {
  vi.useFakeTimers();
  const finish: (() => void)[] = [];
  const shown: string[] = [];
  const release = vi.fn();
  const draw = (design: string) =>
    new Promise<{ design: string; release(): void }>((resolve) => {
      finish.push(() => resolve({ design, release }));
    });
  const preview = livePreview(draw, ({ design }) => shown.push(design));
  for (const design of ['a', 'b', 'c']) preview.follow(design);
  await vi.advanceTimersByTimeAsync(70);
  // The three changes came within one waiting time, so only the last of them, c, is being drawn.
  expect(finish).toHaveLength(1);
  preview.follow('d', true);
  // Finishes d before the older c. When c arrives afterwards it is no longer the newest and must
  // not replace d.
  finish[1]!();
  await vi.advanceTimersByTimeAsync(0);
  finish[0]!();
  await vi.advanceTimersByTimeAsync(0);
  preview.follow('e', true);
  // Ending the preview makes the pending drawing of e outdated, so it is released without being
  // shown.
  preview.end();
  finish[2]!();
  await vi.advanceTimersByTimeAsync(0);
  expect(shown).toEqual(['d']);
  // Counts c, d and e: a drawing has to be released whether it was shown or not.
  expect(release).toHaveBeenCalledTimes(3);
});
