/*
 * Runs forgetOldPosts on made-up careers and compares what is left in state.posts. Both tests put
 * 1,500 posts of the current week in front and cut them off again before comparing, so the
 * expectations are about the old posts behind them.
 */
import { expect, it } from 'vitest';
import { career, useCareer } from '../../../testing/careers';
import { type ChirpPost, makePost } from '../../core/record/chirp';
import { state } from '../../core/state';
import { forgetOldPosts } from './forget-posts';

/**
 * Has to fall on a week in which forgetOldPosts does its work, or it returns at once and nothing
 * is dropped.
 */
const WEEK = 1_008;
const own = (id: string, fields: Partial<ChirpPost> = {}) =>
  makePost({ id, user: 'Vera Lune', handle: 'VeraLune', text: '', week: 10, isPlayer: true, ...fields });
const old = (id: string, fields: Partial<ChirpPost> = {}) =>
  makePost({ id, user: 'Ana', handle: 'ana', text: '', week: 10, isPlayer: false, ...fields });
const comment = { id: 1, user: 'Vera Lune', handle: 'VeraLune', text: '', week: 10, likes: 0 };

it('forgets what others posted years ago, but nothing that is about the player', () => {
  const latest = Array.from({ length: 1_500 }, (_, place) => old(`talk ${place}`, { week: WEEK }));
  // Apart from the first, these are from week 10 and need a reason of their own to stay. The first
  // is exactly 96 weeks old, which still counts as remembered; the one at 97 weeks is expected to
  // go.
  const kept = [
    old('two years ago', { week: WEEK - 96 }),
    own('own'),
    own('own reply', { replyToId: 'answered' }),
    old('answered'),
    old('reply to it', { replyToId: 'own' }),
    old('quote of it', { quotedPost: own('own') }),
    old('mention', { text: 'Hello @VeraLune' }),
    old('liked', { likedByPlayer: true }),
    old('reposted', { repostedByPlayer: true }),
    old('bookmarked'),
    old('commented', {
      chirpComments: [
        { ...comment, isPlayer: false, replies: [{ ...comment, isPlayer: true, replies: [] }] },
      ],
    }),
    old('poster of an album', { mediaKey: 'poster' }),
    old('most liked ever', { stats: { views: 9, likes: 9, reposts: 0, comments: 0 } }),
    old('followed', { user: 'Jon', handle: 'jon' }),
    old('newspaper', { user: 'SMZ', handle: 'SMZ' }),
  ];
  // A post without a week takes over the week of the post before it, here 10, so its age is 998
  // weeks.
  const gone = [old('a stranger'), old('a chart without a week', { week: undefined })];
  const posts = [...latest, old('last of two years', { week: WEEK - 97 }), ...kept, ...gone];
  useCareer(
    career({ name: 'Vera Lune', week: WEEK, chirpBookmarks: ['bookmarked'], following: ['jon'], posts }),
  );
  forgetOldPosts();
  expect(state.posts.slice(latest.length).map(({ id }) => id)).toEqual(kept.map(({ id }) => id));
});

it('keeps a page of posts for every profile that can be found', () => {
  const latest = Array.from({ length: 1_500 }, (_, place) => old(`talk ${place}`, { week: WEEK }));
  const news = Array.from({ length: 80 }, (_, place) => old(`news ${place}`, { user: 'SMZ', handle: 'SMZ' }));
  useCareer(career({ week: WEEK, posts: [...latest, ...news] }));
  forgetOldPosts();
  // Of 80 old posts by one findable account, the first 50 in feed order stay.
  expect(state.posts.slice(latest.length)).toEqual(news.slice(0, 50));
});
