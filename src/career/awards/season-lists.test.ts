/*
 * Checks how nominees are drawn and what remains when old seasons are cleared. Each test starts
 * from a new career in December 2031, and seeded chance makes the draws repeatable. The tests work
 * on global state, so the chance source and the artist pool are put back after each one.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { career, recordPage, song, useCareer } from '../../../testing/careers';
import { seededChance, setChance } from '../../core/chance';
import { CHART_DATA } from '../../core/chart-world';
import type { ChartArtist } from '../../core/record/chart';
import { state } from '../../core/state';
import { getNPCGameStats } from '../../world/artists/career-stats';
import { kindOf } from '../../world/artists/faces';
import { foundArtistPool, resetArtistPool } from '../../world/artists/pool';
import { AWARD_SHOWS } from './award-shows.data';
import { generateNominations, seasonOf } from './season-lists';
import { openAwardSeasons } from './seasons';
import { AWARD_FEMALE_ARTISTS } from './women.data';

const YEAR = 2031;

beforeEach(() => {
  recordPage();
  setChance(seededChance(5));
  useCareer(career({ date: new Date(YEAR, 11, 3) }));
});
afterEach(() => {
  setChance(Math.random);
  resetArtistPool();
});

test('every category has its four or five nominees, women where it honours women, and men for men', () => {
  for (const show of AWARD_SHOWS) {
    generateNominations(show, YEAR);
    for (const { id, gender, type } of show.categories) {
      const nominees = seasonOf(show, YEAR)[id]!;
      const artists = nominees.map(({ artist }) => artist);
      // A Set drops repeated names, so its size also proves that the nominees differ. The player
      // has no nomination here that could add a place.
      expect(new Set(artists).size).toBe(show.id === 'grammy' ? 5 : 4);
      expect(nominees.some(({ winner }) => winner)).toBe(false);
      if (type === 'artist') expect(nominees.map(({ title }) => title)).toEqual(artists);
      if (gender === 'Female') for (const artist of artists) expect(AWARD_FEMALE_ARTISTS).toContain(artist);
      if (gender === 'Male') for (const artist of artists) expect(kindOf(artist)).not.toBe('women');
    }
  }
});

test('a weak nominee takes the last of the five places', () => {
  const own = song({ quality: 1, releasedWeek: 5 });
  const entry = { awardId: 'grammy', catId: 'roty', year: YEAR, status: 'nominated', title: 'Undertow' };
  state.songs = [own];
  state.activeNominations = [{ ...entry, workId: own.id } as never];
  // Even with full marks for reach, chart peak and campaign, a quality of 1 scores 0.55 + 24 + 10
  // + 15 = 49.55. The five others have at least 72, so the player ranks sixth and has to replace
  // the fifth.
  generateNominations(AWARD_SHOWS[0]!, YEAR);
  const list = seasonOf(AWARD_SHOWS[0]!, YEAR).roty!;
  expect(list.map(({ isPlayer }) => isPlayer)).toEqual([false, false, false, false, true]);
});

test('a small world nominates whom it has', () => {
  foundArtistPool(['Mara Fox', 'Ada Lind']);
  // When a pool has fewer names than the list has places, artistsFor accepts a repeat after 20
  // draws. Without that limit this call would not end.
  generateNominations(AWARD_SHOWS[0]!, YEAR);
  expect(seasonOf(AWARD_SHOWS[0]!, YEAR).roty).toHaveLength(5);
});

test('what an artist has won is theirs, also when the season is no longer stored', () => {
  const artist = { id: 'npc_1', name: 'Mara Fox' } as ChartArtist;
  CHART_DATA.artists = [artist];
  // A function, so that the wins are counted afresh before and after the clearing.
  const won = () => getNPCGameStats(artist.name).awardsWon;
  const nominee = { title: 'Undertow', img: '', isPlayer: false };
  state.awardSeason = {
    grammy_2029: { roty: [{ ...nominee, artist: artist.name, winner: true }] },
    grammy_2030: { roty: [{ ...nominee, artist: 'Ada Lind', winner: true }] },
  };
  const before = won();
  // The year is 2031, so the 2029 season, in which the player has no nominee, is dropped in the
  // first turn. The second turn shows that repeating this doesn't change the count.
  for (let turn = 0; turn < 2; turn++) openAwardSeasons(1);
  state.week += 1;
  expect(state.awardSeason).not.toHaveProperty('grammy_2029');
  expect(won()).toBe(before);
});
