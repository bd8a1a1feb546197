import { expect, it } from 'vitest';
import { career, project, song, useCareer } from '../../../testing/careers';
import { state } from '../../core/state';
import { playingOrder } from '../catalog/tracks';
import { priceOfAlbum } from './price';

it('sells the original tracks with a deluxe edition, and at the price of all of them', () => {
  const out = { status: 'released' } as const;
  const album = project(out);
  const deluxe = project({ ...out, isDeluxe: true, parentId: album.id });
  const tracks = (count: number, on: number) =>
    Array.from({ length: count }, (_, place) => song({ title: `${on} ${place}`, project: on, quality: 70 }));
  useCareer(career({ projects: [album, deluxe], songs: [...tracks(6, album.id), ...tracks(2, deluxe.id)] }));
  const [original, edition] = state.projects;
  expect([original!, edition!].map((each) => [playingOrder(each).length, priceOfAlbum(each)])).toEqual([
    [6, 7.99],
    [8, 9.99],
  ]);
});
