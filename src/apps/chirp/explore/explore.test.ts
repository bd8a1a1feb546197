/*
 * Checks which topics and posts Explore picks and in what order. Every test starts from the same
 * quiet career in week 40 and changes only the state that its case needs. The date and the week
 * are set apart from each other: award nights and nominations follow the date, while releases and
 * the age of posts follow the week. Thresholds are tested on both sides, so moving one by a single
 * step makes a test fail.
 */
import { beforeEach, expect, it } from 'vitest';
import { career, song, useCareer } from '../../../../testing/careers';
import { makePost } from '../../../core/record/chirp';
import type { AwardWin, Nomination } from '../../../core/record/stage';
import { makeTour } from '../../../core/record/tour';
import { state } from '../../../core/state';
import { generateTrendingTopics } from './trends';
import { viralPosts } from './viral';

/**
 * A day without an award night or nominations, so that general topics come first unless a test
 * adds something.
 */
const QUIET = new Date(2024, 0, 1);
/** The Gramophones take place in the last week of the year. */
const GALA = new Date(2024, 11, 28);

beforeEach(() => {
  useCareer(career({ name: 'Vera Lune', week: 40, date: QUIET }));
});

const tags = () => generateTrendingTopics().map(({ tag }) => tag);
const first = () => generateTrendingTopics()[0];

it('has something to talk about in any week', () => {
  // The first and the last general topic are left out here, because they carry artist names that
  // change with the week.
  expect(tags().slice(1, 5)).toEqual(['#MusicFriday', '#StudioSeason', '#AlbumOfTheYear', '#TourSzn']);
  // The song makes the same hashtag as a general topic, which must then be skipped: one release
  // and the five others make six. Zero streams keep the song from appearing a second time as the
  // most played.
  state.songs = [song({ title: 'Music Friday', releasedWeek: 40, weeklyStreams: 0 })];
  expect(tags()).toHaveLength(6);
  expect(new Set(tags()).size).toBe(6);
});

it('talks about what happens to the player before all else', () => {
  // Without fans only the fixed parts of the numbers remain: 10,000 * 0.8 = 8.0K for the win,
  // 50.0K for the release and 20.0K for the tour. The buzz gives 1,201 * 120 = 144,120, shown as
  // 144.1K.
  Object.assign(state, { date: GALA, fans: 0, buzz: 1_201 });
  state.tour = makeTour({ name: 'Out Late Tour' });
  state.songs = [song({ title: 'É!', releasedWeek: 40, quality: 75, weeklyStreams: 2_000_000 })];
  // A win from another season must not count as a win tonight.
  state.myAwards = [{ id: 'grammy', year: 2023 } as AwardWin];
  expect(first()).toMatchObject({ tag: '#TheGramophones', posts: '2.4M posts', hot: true });
  state.myAwards.push({ id: 'grammy', year: 2024 } as AwardWin);
  const topics = generateTrendingTopics().map(({ tag, posts, hot }) => [tag, posts, hot]);
  expect(topics.slice(0, 5)).toEqual([
    ['#TheGramophones', '4.8M posts · 🏆 You won tonight', true],
    ['#VeraLuneGramophones', '8.0K posts', true],
    ['#É!', '50.0K posts', true],
    ['#OutLateTour', '20.0K posts', false],
    ['Vera Lune', '144.1K posts', true],
  ]);
  // The same song again, now for its streams: 2,000,000 * 0.012 = 24,000. Its hashtag loses the
  // exclamation mark here, so both may stand in the list.
  expect(topics[5]).toEqual(['#É', '24.0K posts', true]);
  expect(topics).toHaveLength(6);
});

it('hears of nominations only from who is entered', () => {
  state.date = new Date(2024, 10, 28);
  expect(first()?.label).toBe('Trending in Music');
  // Even a rejected entry is enough, because the topic only asks which award the entry is for.
  state.activeNominations = [{ awardId: 'grammy', status: 'rejected' } as Nomination];
  expect(first()?.tag).toBe('#TheGramophonesNoms');
});

it.each([
  ['“Glass Tide” by Vera Lune is everywhere', '#GlassTideby'],
  ['Quiet', '#Quiet'],
])('the headline "%s" makes the topic %s', (headline, tag) => {
  state.news = [{ headline, artist: 'Ida Marlow', body: '', week: 'Week 40' }];
  expect(generateTrendingTopics().find(({ label }) => label === '📰 Happening now')?.tag).toBe(tag);
});

it.each([
  [500, undefined],
  [501, false],
  [1_200, false],
  [1_201, true],
])('with a buzz of %i the artist is a trend: %s', (buzz, isHot) => {
  state.buzz = buzz;
  expect(generateTrendingTopics().find(({ tag }) => tag === 'Vera Lune')?.hot).toBe(isHot);
});

it('shows the posts that did best for their age', () => {
  const post = (text: string, week: number | undefined, likes: number) =>
    makePost({
      user: 'Fan',
      handle: 'fan',
      isPlayer: false,
      text,
      week: week!,
      stats: { views: 0, likes, reposts: 0, comments: 0 },
    });
  // The post from week 34 with 150 likes has an age of 6 and scores 150 / 7 ** 1.35, about 10.8.
  // That beats the new post with 10, while 130 likes come to about 9.4. The undated post counts as
  // new, but its 8 is only fourth. Week 33 is one week too old, whatever its likes.
  state.posts = [
    post('new', 40, 10),
    post('undated', undefined, 8),
    post('old hit', 34, 150),
    post('old', 34, 130),
    post('too old', 33, 1_000_000),
  ];
  expect(viralPosts().map(({ text }) => text)).toEqual(['old hit', 'new', 'old']);
});

it('puts the best post of a Chirp Blue subscriber first', () => {
  const post = (user: string, likes: number) =>
    makePost({
      isPlayer: user === state.name,
      user,
      handle: user,
      text: `${user} ${likes}`,
      week: 40,
      stats: { views: 0, likes, reposts: 0, comments: 0 },
    });
  state.posts = [
    post('Ida', 900),
    post(state.name, 5),
    post('Bo', 800),
    post(state.name, 9),
    post('Cy', 700),
  ];
  // Without the subscription the player's 9 likes are far from the first three. With it, only the
  // better of the two own posts moves up, and the list stays at three, so Cy drops out.
  expect(viralPosts().map(({ text }) => text)).toEqual(['Ida 900', 'Bo 800', 'Cy 700']);
  state.chirpBlue = true;
  expect(viralPosts().map(({ text }) => text)).toEqual(['Vera Lune 9', 'Ida 900', 'Bo 800']);
});
