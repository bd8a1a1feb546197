/*
 * Builds a small career for each row and checks which action the label suggests. The rows follow
 * the order of the checks in the tested function.
 */
import { expect, test } from 'vitest';
import { career, song, useCareer } from '../../../testing/careers';
import type { LabelDeal } from '../../core/record/business';
import type { Song } from '../../core/record/song';
import { onTheirMind } from './on-their-mind';

test.each<[what: string, deal: Partial<LabelDeal>, single: Partial<Song> | null, name: string]>([
  ['a song that they have turned down', { relationship: 10 }, { approvalStatus: 'rejected' }, 'Answer Them'],
  ['an artist whom they hide', { relationship: 29.5 }, {}, 'Make Up With Them'],
  ['a contract that is fulfilled', { albumsLeft: 0 }, {}, 'Decide: Stay or Go'],
  ['a song that may come out', {}, { approvalStatus: 'approved' }, 'Release It'],
  ['a song that they have not heard', {}, {}, 'Play Them a Song'],
  ['one that had a date before they came', {}, { status: 'scheduled' }, 'Play Them a Song'],
  ['what is owed', {}, { approvalStatus: 'pending' }, 'See What You Owe'],
  ['what is owed, where there is nothing to play', {}, null, 'See What You Owe'],
])('they speak of %s', (_what, deal, single, name) => {
  // The owed album keeps the answer about a fulfilled contract from hiding the later ones. The
  // row's own fields come last, so that it can set `albumsLeft` to 0.
  const label = { ...career().label, signed: true, albumsLeft: 1, ...deal };
  // Null means a career without songs, while an empty object means one plain unreleased song.
  useCareer(career({ label, songs: single ? [song({ status: 'unreleased', ...single })] : [] }));
  expect(onTheirMind().name).toBe(name);
});
