/*
 * Checks which songs set the price of an album that also holds music from elsewhere, be it the
 * original of a deluxe edition or tracks by the label's artists.
 */
import { expect, it, test } from 'vitest';
import { career, project, song, useCareer } from '../../../testing/careers';
import { state } from '../../core/state';
import { playingOrder } from '../catalog/tracks';
import { priceOfOwnSongs, priceOfTrackList } from './price';
import { syncItunesSalesFromStreams } from './weekly-sales';

it('sells the original tracks with a deluxe edition, and at the price of all of them', () => {
  const out = { status: 'released' } as const;
  const album = project(out);
  const deluxe = project({ ...out, isDeluxe: true, parentId: album.id });
  const tracks = (count: number, on: number) =>
    Array.from({ length: count }, (_, place) => song({ title: `${on} ${place}`, project: on, quality: 70 }));
  // The deluxe edition has only two songs of its own. The other six reach it through parentId.
  useCareer(career({ projects: [album, deluxe], songs: [...tracks(6, album.id), ...tracks(2, deluxe.id)] }));
  const [original, edition] = state.projects;
  // With quality 70, six tracks cost 7.99, and eight reach the next price.
  expect([original!, edition!].map((each) => [playingOrder(each).length, priceOfTrackList(each)])).toEqual([
    [6, 7.99],
    [8, 9.99],
  ]);
});

const THEIRS = {
  title: 'Static',
  artist: 'Ida',
  quality: 80,
  img: '',
  kind: 'theirs' as const,
  streams: 5,
  weeklyStreams: 1,
};

test("an album with the label's artists costs more on its own page than elsewhere", () => {
  const labelTracks = Array.from({ length: 5 }, (_, place) => ({ ...THEIRS, order: place }));
  const album = project({ status: 'released', itunesBuys: 100, labelTracks });
  const songs = Array.from({ length: 3 }, () => song({ project: album.id, quality: 80 }));
  useCareer(career({ projects: [album], songs }));
  // Five label tracks and three own songs make eight for the album's page. The three alone cost
  // 5.99.
  expect([priceOfTrackList(album), priceOfOwnSongs(songs)]).toEqual([9.99, 5.99]);
  syncItunesSalesFromStreams();
  // Revenue uses the price of the own songs, not the 9.99 of the page.
  expect(state.itunesRevenue).toBeCloseTo(100 * 5.99);
});
