/*
 * Checks the wording of festival news by writing articles into a career and reading them back from
 * state.fes.news. Most tests set a few fields, call one or more writers and look at the newest
 * article, which is expected at the front of the list. The setup fixes the artists, the date and
 * the week, because the lineup and the choice of words depend on them.
 */
import { beforeEach, expect, test } from 'vitest';
import { career, recordPage, useCareer } from '../../../../testing/careers';
import { gameDay } from '../../../core/calendar';
import { CHART_DATA } from '../../../core/chart-world';
import type { ChartArtist } from '../../../core/record/chart';
import { state } from '../../../core/state';
import { fesLineup } from '../bill';
import { fesById } from '../catalogue.data';
import type { NightResult } from '../record';
import { fesNewsNight } from './night-article';
import { fesNewsAccepted, fesNewsDeclined } from './player-articles';
import { fesNewsClash, fesNewsLineup, fesNewsOpen, fesNewsPreview } from './season-articles';

const sxse = fesById('sxse')!;
/**
 * Joins the paragraphs with line breaks, so a pattern that ends in $ matches the end of the whole
 * article.
 */
const latest = (): string => state.fes.news[0]!.blocks.map(({ p }) => p).join('\n');

beforeEach(() => {
  recordPage();
  // More artists than the eight a lineup takes, with tiers that alternate: odd places are "major",
  // even ones "indie".
  CHART_DATA.artists = Array.from(
    { length: 30 },
    (_, place) => ({ name: `Act ${place}`, tier: place % 2 ? 'major' : 'indie' }) as ChartArtist,
  );
  // A career year has 48 weeks, so week 49 opens the second one. That leaves 2026 as a year in
  // which the player can already have been at a festival.
  useCareer(career({ date: gameDay(2027), week: 49 }));
});

test.each<[NightResult, RegExp]>([
  ['flat', /last played there in 2026/],
  ['no-show', /first|never/],
])('whose last night there was "%s"', (result, said) => {
  const fields = { fid: 'sxse', year: 2026, openedWeek: 2, odds: 50, slot: 'Undercard' } as const;
  // Both rows have the status "flopped", so the result alone decides. A flat night counts as
  // having played there, a no-show doesn't.
  state.fes.entries = [{ ...fields, status: 'flopped', result }];
  fesNewsAccepted(sxse, 'Undercard');
  expect(latest()).toMatch(said);
});

test('the press names the first three acts of the lineup as headliners, and the player with their slot', () => {
  state.fes.entries = [
    { fid: 'sxse', year: 2027, openedWeek: 49, odds: 50, slot: 'Headline', status: 'accepted', result: null },
  ];
  // Working the lineup out again gives the same acts, because it is seeded by festival and year
  // and the artists haven't changed.
  const [one, two, three, four, five, six] = fesLineup(sxse).map(({ name }) => name);
  fesNewsLineup(sxse);
  expect(latest()).toContain(
    `Headline duties fall to ${one}, ${two} and ${three}. ${four}, ${five}, ${six} fill out the main stage.`,
  );
  expect(latest()).toMatch(/Gates open in week 11\.$/);
  fesNewsPreview(sxse);
  expect(latest()).toContain(
    'Gates open in week 11 and the site stays live until the Monday. Headline duties',
  );
  expect(latest()).toContain('Vera Lune plays the Headline this year.');
});

test('a headline is chosen by the week and what it is about', () => {
  const nye = fesById('nye')!;
  state.week = 51;
  state.fans = 2;
  // The writers run one at a time and the headline is read right after each, before the next
  // article takes the front place.
  const headlines = [
    () => fesNewsOpen(nye, 50),
    () => fesNewsClash(sxse),
    () => fesNewsAccepted(nye, 'Undercard'),
    () => fesNewsNight(nye, 'solid', 50, 'Main Stage'),
  ].map((write) => {
    write();
    return state.fes.news[0]!.headline;
  });
  expect(headlines).toEqual([
    'Countdown NYE Opens 2027 Applications',
    expect.stringContaining('South by Southeast Schedule Puts'),
    'It Is Official: Vera Lune Is Playing Countdown',
    'Steady Work from Vera Lune at Countdown',
  ]);
  expect(state.fes.news[0]!.standfirst).toBe('Main Stage · Beacon Square, New York · Week 52');
});

test('a name that begins with "The" has one article', () => {
  const nation = fesById('nation')!;
  // The wording changes with the week, so three weeks reach more of the templates than one would.
  for (let week = 49; week < 52; week++) {
    state.week = week;
    for (const write of [fesNewsDeclined, fesNewsPreview, fesNewsClash]) write(nation);
    for (const tier of ['legendary', 'great', 'flat', 'noshow'] as const)
      fesNewsNight(nation, tier, 50, 'Undercard');
  }
  const said = state.fes.news.map(({ headline, blocks }) =>
    [headline, ...blocks.map(({ p }) => p)].join(' '),
  );
  // Finds doubled articles such as "the The Nation" and "a" before a vowel. Comparing the matches
  // with an empty list makes a failure print the faulty texts.
  expect(said.filter((text) => /(the|your|’s|no) the |\ba [aeiou]/i.test(text))).toEqual([]);
});

test('a band is written about in the plural', () => {
  state.name = 'The Copper Wolves';
  fesNewsNight(sxse, 'noshow', 0, 'Undercard');
  expect(latest()).toContain('The Copper Wolves were billed');
});

test('a festival that is younger than the career counts its years from there', () => {
  const editions = [1, 49, 97].map((week) => {
    // Turns weeks into years: weeks 1, 49 and 97 fall in 1977, 1978 and 1979, all before the
    // festival's own founding year.
    useCareer(career({ date: gameDay(1977 + (week - 1) / 48), week }));
    fesNewsOpen(sxse, 50);
    return latest().match(/\d+(st|nd|rd) edition/)?.[0];
  });
  expect(editions).toEqual(['1st edition', '2nd edition', '3rd edition']);
});

test.each([
  [1, 'opens its gates for the first time this weekend'],
  [49, '2nd edition'],
])('the guide of week %i knows how old a festival is', (week, words) => {
  useCareer(career({ date: gameDay(1977 + (week - 1) / 48), week }));
  fesNewsPreview(sxse);
  expect(latest()).toContain(words);
  // In the first week the article announces a first edition, so words that claim a past would
  // contradict it.
  if (week === 1) expect(latest()).not.toMatch(/grown|launched|running since|edition/);
});
