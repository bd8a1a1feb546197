/*
 * Tests the weekly forecast from the draw to the song that is made from it. Chance is either
 * seeded or fixed where a test depends on it, and the week and date are set directly in `state`.
 * The later tests follow a theme into a session, through a draft and into the recorded song.
 */
import { afterEach, beforeEach, expect, it, test } from 'vitest';
import { career, type PageRecord, recordPage, useCareer } from '../../../../testing/careers';
import { seededChance, setChance } from '../../../core/chance';
import { state } from '../../../core/state';
import { keepDraft } from '../draft';
import { openSongCreator } from '../enter';
import { freshSession } from '../new-session';
import { toggleTheme } from '../pickers/choices';
import { createSongFull } from '../record-song';
import { session } from '../session';
import { generateWeeklyThemes, getSeasonalTrendName, openTrendingThemes, startThemedSong } from './trends';

let page: PageRecord;
beforeEach(() => {
  page = recordPage();
  useCareer(career({ week: 5, cash: 1e6, energy: 100 }));
});
// The source of chance is shared, so a fixed one would otherwise carry over into the next test.
afterEach(() => setChance(Math.random));

it('draws one forecast a week, the greatest demand first', () => {
  openTrendingThemes();
  // The copy is needed because `openTrendingThemes` sorts the array in place; a mere reference
  // would be compared with itself.
  const first = structuredClone(state.weeklyThemeTrends);
  expect(first.map(({ popularity }) => popularity)).toEqual(
    first.map(({ popularity }) => popularity).sort((one, other) => other - one),
  );
  openTrendingThemes();
  expect(state.weeklyThemeTrends).toEqual(first);
  // Only the new week allows another draw. The second opening above found week 5 already drawn.
  state.week = 6;
  setChance(() => 0.5);
  openTrendingThemes();
  expect([state.weeklyThemeTrends, state.lastTrendUpdate]).not.toEqual([first, 5]);
});

it('lifts the theme of the season and the one that is going viral', () => {
  setChance(seededChance(3));
  const draws = (month: number) => {
    state.date = new Date(2024, month, 15);
    return Array.from({ length: 300 }, generateWeeklyThemes);
  };
  const all = draws(10);
  const figures = all.flat().map(({ popularity }) => popularity);
  // The top of 100 is the cap at work: a theme that is both seasonal and viral starts at 10 + 40 +
  // 30 = 80 before the rest of the draw is added.
  expect([Math.min(...figures), Math.max(...figures)]).toEqual([10, 100]);
  // Month 10 is November, whose theme is 'Nostalgia'. Its lowest possible figure is 10 + 40 = 50.
  const nostalgia = all.map((themes) => themes.find(({ name }) => name === 'Nostalgia')!.popularity);
  expect(Math.min(...nostalgia)).toBeGreaterThanOrEqual(50);
  // Without a seasonal theme, at most one is in high demand.
  expect(draws(8).every((themes) => themes.filter(({ popularity }) => popularity > 58).length <= 1)).toBe(
    true,
  );
  // The title follows its own table: month 8 is called 'Nostalgia' although it has no seasonal
  // theme. Months end at 11, so 12 gets the fallback.
  expect([8, 10, 12].map(getSeasonalTrendName)).toEqual(['Nostalgia', 'Gratitude', 'Viral Trends']);
});

/**
 * Marks the forecast as this week's, since an older one is ignored. The figures must be given in
 * falling order, because nothing sorts them here and the first entry counts as the highest.
 */
const forecast = (...popularities: number[]) => {
  state.lastTrendUpdate = state.week;
  state.weeklyThemeTrends = ['Love', 'Hope', 'Party', 'Social'].map((name, place) => ({
    name,
    icon: '',
    color: '',
    popularity: popularities[place]!,
  }));
};

test('a song about what most people want is marked as such, for this week', () => {
  // 60 is far from the limit of 80, so 'Love' is marked only for being first. 'Hope' is just
  // behind it, and 'Money' isn't in the forecast.
  forecast(60, 58, 30, 20);
  const markOf = (theme: string) =>
    createSongFull({ ...freshSession(), title: 'X', themes: [theme] }).song.trendingTheme;
  expect(['Love', 'Hope', 'Money'].map(markOf)).toEqual([true, undefined, undefined]);
  state.week += 1;
  expect(markOf('Love')).toBeUndefined();
});

it('starts a song with the theme, and says so only when a session has opened', () => {
  const hope = { name: 'Hope', icon: '', color: '', popularity: 64 };
  startThemedSong(hope);
  expect(session.value).toMatchObject({ themes: ['Hope'], themeDemand: 64 });
  // The demand belonged to the theme the song was begun with, so changing the themes removes it.
  toggleTheme('Dark');
  expect(session.value!.themeDemand).toBeUndefined();
  expect(page.toasts.at(-1)).toMatchObject({ title: 'Theme Selected', message: 'Hope: 64% Popularity' });

  useCareer(career());
  keepDraft({ ...freshSession(), title: 'Half' });
  startThemedSong(hope);
  // The one toast is still that of the first start. With a draft waiting, `openSongCreator`
  // returns false, and no theme is announced.
  expect([page.toasts.length, session.value]).toEqual([1, null]);
  openSongCreator(true);
  expect(session.value!.themes).toEqual(['Love']);
  // Whoever would rather begin anew gets the usual theme.
  const [, question] = page.opened.find(([name]) => name === 'foundDraft')!;
  (question as { startFresh: () => void }).startFresh();
  expect(session.value!.themes).toEqual(['Love']);
});
