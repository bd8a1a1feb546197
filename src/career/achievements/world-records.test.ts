/*
 * Tests the figures that a career sets against the world records, and the table's holders and
 * names.
 */
import { expect, it } from 'vitest';
import { career, project, song } from '../../../testing/careers';
import { FAKE_ARTISTS } from '../../world/artists/pool';
import { WORLD_RECORDS } from './world-records';

it('measures a career against the records', () => {
  const album = project();
  const songs = [
    song({ project: album.id, streams: 2_000 }),
    song({ project: album.id, streams: 999 }),
    song({ status: 'unreleased' }),
  ];
  // Results come in the order of `WORLD_RECORDS`, so moving a record there changes the expected
  // lists.
  const measure = (fields: Parameters<typeof career>[0]) =>
    WORLD_RECORDS.map(({ check }) => check(career(fields)));
  // The album's songs have 2,999 streams together. At 1,500 a copy that is one copy, as the rest
  // is dropped.
  expect(measure({ songs, projects: [album], listeners: 5, cash: 7 })).toEqual([5, 2_000, 1, 0, 0, 2, 7]);
  expect(measure({})).toEqual([0, 0, 0, 0, 0, 0, 0]);
});

it('is held by nobody whom the charts and magazines of today know', () => {
  expect(WORLD_RECORDS.filter(({ holder }) => FAKE_ARTISTS.includes(holder))).toEqual([]);
  // A set drops duplicates, so equal sizes mean that no holder has two records.
  expect(new Set(WORLD_RECORDS.map(({ holder }) => holder)).size).toBe(WORLD_RECORDS.length);
});

it('knows who works most by the name that players know', () => {
  expect(WORLD_RECORDS.find(({ id }) => id === 'catalog')?.title).toBe('The Workhorse');
});
