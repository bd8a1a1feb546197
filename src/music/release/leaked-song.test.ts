import { afterEach, beforeEach, expect, it, test } from 'vitest';
import { career, recordPage, song, useCareer } from '../../../testing/careers';
import { setChance } from '../../core/chance';
import type { Career } from '../../core/record/career';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { determineReleaseEvent, handleLeakResponse } from './leaked-song';

beforeEach(() => void recordPage());
afterEach(() => setChance(Math.random));

function leaked(): Song {
  const single = song({ id: 7, status: 'unreleased', quality: 75 });
  useCareer(career({ week: 9, songs: [single] }));
  return single;
}

it('suffers when it is rushed out, and is never rushed out twice', () => {
  const single = leaked();
  handleLeakResponse(7, 'panic');
  handleLeakResponse(7, 'panic');
  handleLeakResponse(7, 'scrap');
  expect(single).toMatchObject({ status: 'released', releasedWeek: 9, quality: 60, releaseEvent: 'flop' });
  expect([state.posts.length, state.songs.length]).toEqual([1, 1]);
});

it('is scrapped or left to its plan', () => {
  const single = leaked();
  handleLeakResponse(7, 'ignore');
  expect([single.status, state.songs.length]).toEqual(['unreleased', 1]);
  handleLeakResponse(7, 'scrap');
  expect(state.songs).toEqual([]);
});

const star = {
  quality: 90,
  promotionBudget: 5_000,
  collabs: [{ name: 'Ada', price: 1 }],
  trendingTheme: true,
};

test.each<[what: string, song: Partial<Song>, artist: Partial<Career>, flop: number, hit: number]>([
  ['an average song', { quality: 50 }, {}, 75, 95],
  ['a good one of a known artist', { quality: 80 }, { buzz: 1_000 }, 25, 70],
  ['everything at once', star, { buzz: 1_000, difficulty: 'extreme' }, 5, 33.5],
])('%s flops below one point, and is a hit above another', (_what, fields, artist, flop, hit) => {
  useCareer(career({ difficulty: 'normal', buzz: 0, ...artist }));
  const at = (percent: number) => {
    setChance(() => percent / 100);
    return determineReleaseEvent(song(fields));
  };
  expect([at(flop - 0.1), at(flop + 0.1), at(hit - 0.1), at(hit + 0.1)]).toEqual([
    'flop',
    'normal',
    'normal',
    'hit',
  ]);
});
