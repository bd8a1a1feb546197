/*
 * Checks the scores, the texts made from them and the filtered list against a small made-up
 * career. Each test fills `state` itself and reads the result through the same functions that the
 * pages use.
 */
import { beforeEach, expect, it, test } from 'vitest';
import { career, project, song, useCareer } from '../../../testing/careers';
import { gameDay } from '../../core/calendar';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { changeFilter, changeView, filter, shownWorks } from './filters';
import { aboutWork, bandOf, panelOf, ratedWorks, releaseText, verdictOn } from './scores';

// Months count from 0, so today is May 8, 2025. A new career before each test also clears the
// filter.
beforeEach(() => useCareer(career({ week: 60, date: gameDay(2025, 4, 8) })));

// The verdict and the colour have different limits: 81 and 78 share a colour but not a verdict.
// Near the ends the panel narrows. For 5 the spread is 5, and the half steps of 2.5 round upwards,
// -2.5 to -2 and 2.5 to 3, which gives 3 and 8.
test.each([
  [100, 'Universal acclaim', 'positive', [100, 100, 100, 100, 100]],
  [81, 'Universal acclaim', 'positive', [69, 75, 81, 87, 93]],
  [78, 'Generally favourable', 'positive', [66, 72, 78, 84, 90]],
  [55, 'Mixed reception', 'mixed', [43, 49, 55, 61, 67]],
  [13, 'Generally unfavourable', 'negative', [1, 7, 13, 19, 25]],
  [5, 'Generally unfavourable', 'negative', [0, 3, 5, 8, 10]],
  [0, 'Generally unfavourable', 'negative', [0, 0, 0, 0, 0]],
])('a score of %i is "%s", on a %s colour', (score, verdict, band, panel) => {
  expect([verdictOn(score), bandOf(score), panelOf(score)]).toEqual([verdict, band, panel]);
});

it('rates an album by all its songs, even those to come, and older songs of unknown quality', () => {
  const album = project({ title: 'Album', status: 'released' });
  state.projects = [album, project({ title: 'Empty', status: 'released' })];
  state.songs = [
    song({ title: 'Out', quality: 81, project: album.id }),
    song({ title: 'Ahead', quality: 60, status: 'unreleased', project: album.id }),
    song({ title: 'Old', quality: undefined }),
    song({ title: 'Text', quality: '72' as never }),
  ];
  // The album has (81 + 60) / 2 = 70.5, rounded to 71. "Ahead" counts there but has no entry of
  // its own, as it isn't out. "Empty" has no songs to average, "Old" falls back to 65, and the
  // text '72' is read as a number.
  expect(ratedWorks().map(({ title, score }) => [title, score])).toEqual([
    ['Album', 71],
    ['Empty', 70],
    ['Out', 81],
    ['Old', 65],
    ['Text', 72],
  ]);
});

// From the best source to none: a month alone becomes its first day, then the game week stands in
// for the date, then a fixed text.
test.each<[fields: Partial<Song>, text: string]>([
  [{ releaseDate: 'Mar 2025' }, 'Mar 1, 2025'],
  [{ releaseDate: 'Mar 7, 2025' }, 'Mar 7, 2025'],
  [{ releaseDate: null, releasedWeek: 6 }, 'Game week 6'],
  [{ releaseDate: null, releasedWeek: null }, 'Release date not recorded'],
])('a work with %o came out on "%s"', (fields, text) => {
  state.songs = [song(fields)];
  expect(releaseText(ratedWorks()[0]!)).toBe(text);
});

test.each([
  ['Indie', 'An Indie track from '],
  ['Pop', 'A Pop track from '],
])('a line about a song of the genre %s begins with "%s"', (genre, begin) => {
  state.songs = [song({ genre })];
  expect(aboutWork(ratedWorks()[0]!).startsWith(begin)).toBe(true);
});

it('finds works by title, artist, genre and date, and forgets the search with the career', () => {
  // "Edge" is exactly 90 days old: 21 days left in February, 31, 30 and 8. "Lost" has a text that
  // gives no day.
  const works = {
    Feb: 'Feb 2025',
    Edge: 'Feb 7, 2025',
    New: 'May 8, 2025',
    Last: 'Dec 2024',
    Lost: 'Week 3',
  };
  state.songs = Object.entries(works).map(([title, releaseDate]) =>
    song({ title, releaseDate, releasedWeek: null, releaseWeek: null }),
  );
  const titles = () => shownWorks().map(({ title }) => title);
  // The order isn't part of the career, so the new career before each test doesn't reset it.
  changeView({ order: 'date' });
  expect(titles()).toEqual(['New', 'Edge', 'Feb', 'Last', 'Lost']);
  // The 90th day still counts.
  changeFilter({ period: '90' });
  expect(titles()).toEqual(['New', 'Edge']);
  // No title contains these words, so the match has to come from the artist and the genre.
  changeFilter({ period: 'year', text: 'vera lune pop' });
  expect(titles()).toEqual(['New', 'Edge', 'Feb']);
  // Nothing sets the filter back by hand; the change of career alone must do it.
  useCareer(career());
  expect(filter.value).toEqual({ kind: 'all', period: 'all', text: '' });
});
