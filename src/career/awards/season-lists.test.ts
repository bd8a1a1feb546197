import { afterEach, beforeEach, expect, test } from 'vitest';
import { career, recordPage, useCareer } from '../../../testing/careers';
import { seededChance, setChance } from '../../core/chance';
import { CHART_DATA } from '../../core/chart-world';
import type { ChartArtist } from '../../core/record/chart';
import { state } from '../../core/state';
import { getNPCGameStats } from '../../world/artists/career-stats';
import { kindOf } from '../../world/artists/faces';
import { foundArtistPool, resetArtistPool } from '../../world/artists/pool';
import { getNPCProfile } from '../../world/artists/profile';
import { AWARD_SHOWS } from './award-shows.data';
import { genresMeant, isOfGenre } from './eligibility';
import { generateNominations, seasonOf } from './season-lists';
import { openAwardSeasons } from './seasons';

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

/** The nominees of all shows of a year. */
const nominate = () => {
  state.awardSeason = {};
  return AWARD_SHOWS.map((show) => {
    generateNominations(show, YEAR);
    return show.categories.map((category) => ({
      category,
      nominees: seasonOf(show, YEAR)[category.id]!,
    }));
  });
};

test('nominees are of the gender and the genre that a category honours, and no record is up in two genres', () => {
  let [asked, strangers] = [0, 0];
  for (const lists of Array.from({ length: 10 }, nominate).flat()) {
    const titles: string[] = [];
    for (const { category, nominees } of lists) {
      const { gender, type } = category;
      const kinds = nominees.map(({ artist }) => kindOf(artist));
      if (gender) expect(new Set(kinds)).toEqual(new Set([gender === 'Male' ? 'men' : 'women']));
      if (genresMeant(category).length === 0) continue;
      asked += nominees.length;
      strangers += nominees.filter(({ artist }) => !isOfGenre(category, getNPCProfile(artist).genre)).length;
      if (type !== 'artist') titles.push(...nominees.map(({ title }) => title));
    }
    expect(titles).toHaveLength(new Set(titles).size);
  }
  // In rare genres there may be too few artists, so some nominees don't fit.
  expect(strangers / asked).toBeLessThan(0.02);
});

test('a small world nominates whom it has', () => {
  foundArtistPool(['Mara Fox', 'Ada Lind', 'The Night Choir']);
  for (const { nominees } of nominate().flat()) expect(nominees.length).toBeGreaterThanOrEqual(4);
  foundArtistPool(['Otis Reed', 'The Night Choir']);
  const women = nominate()
    .flat()
    .filter(({ category }) => category.gender === 'Female');
  for (const { artist } of women.flatMap(({ nominees }) => nominees)) expect(kindOf(artist)).toBe('women');
});

test('nobody is the best newcomer in two years', () => {
  foundArtistPool(Array.from({ length: 60 }, (_, place) => `Newcomer ${place}`));
  const show = AWARD_SHOWS[0]!;
  const winners = Array.from({ length: 12 }, (_, place) => {
    state.date = new Date(YEAR + place, 0, 3);
    openAwardSeasons(show.nomWeek, []);
    const nominees = seasonOf(show, YEAR + place).bna!;
    nominees[0]!.winner = true;
    return nominees[0]!.artist;
  });
  expect(new Set(winners).size).toBe(winners.length);
});

test('what an artist has won is theirs, also when the season is no longer stored', () => {
  const artist = { id: 'npc_1', name: 'Mara Fox' } as ChartArtist;
  CHART_DATA.artists = [artist];
  const won = () => getNPCGameStats(artist.name).awardsWon;
  const nominee = { title: 'Undertow', img: '', isPlayer: false };
  state.awardSeason = {
    grammy_2029: { roty: [{ ...nominee, artist: artist.name, winner: true }] },
    grammy_2030: { roty: [{ ...nominee, artist: 'Ada Lind', winner: true }] },
  };
  const before = won();
  for (let turn = 0; turn < 2; turn++) openAwardSeasons(1, []);
  state.week += 1;
  expect(state.awardSeason).not.toHaveProperty('grammy_2029');
  expect(won()).toBe(before);
});
