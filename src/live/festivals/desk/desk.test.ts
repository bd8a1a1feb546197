import { beforeEach, expect, test } from 'vitest';
import { career, recordPage, useCareer } from '../../../../testing/careers';
import { gameDay } from '../../../core/calendar';
import { CHART_DATA } from '../../../core/chart-world';
import type { ChartArtist } from '../../../core/record/chart';
import { state } from '../../../core/state';
import { fesBill, fesLineup } from '../bill';
import { FESTIVAL_DB, type Festival, fesById } from '../catalogue.data';
import type { NightResult } from '../record';
import { fesNewsNight } from './night-article';
import { fesNewsAccepted, fesNewsDeclined, fesNewsRejected } from './player-articles';
import { fesNewsBooked, fesNewsClash, fesNewsLineup, fesNewsOpen, fesNewsPreview } from './season-articles';

const sxse = fesById('sxse')!;
const latest = (): string => state.fes.news[0]!.blocks.map(({ p }) => p).join('\n');

beforeEach(() => {
  recordPage();
  CHART_DATA.artists = Array.from(
    { length: 30 },
    (_, place) => ({ name: `Act ${place}`, tier: place % 2 ? 'major' : 'indie' }) as ChartArtist,
  );
  useCareer(career({ date: gameDay(2027), week: 49 }));
});

test.each<[NightResult, RegExp]>([
  ['flat', /last played there in 2026/],
  ['no-show', /first|never/],
])('whose last night there was "%s"', (result, said) => {
  const fields = { fid: 'sxse', year: 2026, openedWeek: 2, odds: 50, slot: 'Undercard' } as const;
  state.fes.entries = [{ ...fields, status: 'flopped', result }];
  fesNewsAccepted(sxse, 'Undercard');
  expect(latest()).toMatch(said);
});

test('nobody at the top of a poster is told that the slot is a small one', () => {
  for (const festival of FESTIVAL_DB) {
    fesNewsBooked(festival, fesLineup(festival)[0]);
    expect(latest()).toMatch(/top|headline/);
  }
});

test.each([
  ['Headline', /duties fall to Vera Lune, Act \d+ and Act \d+\. /],
  ['Main Stage', /duties fall to Act \d+ and Act \d+\. Vera Lune, Act/],
  ['Undercard', /duties fall to Act \d+ and Act \d+\. Act/],
] as const)('the press names the acts as the poster does, with the player as %s', (slot, said) => {
  state.fes.entries = [
    { fid: 'sxse', year: 2027, openedWeek: 49, odds: 50, slot, status: 'accepted', result: null },
  ];
  fesNewsLineup(sxse);
  expect(latest()).toMatch(said);
  const named = fesBill(sxse).filter(({ billing }) => billing === 'Headline' || billing === 'Main Stage');
  expect(latest().match(/Vera Lune|Act \d+/g)).toEqual(named.map(({ name }) => name));
  fesNewsPreview(sxse);
  expect(latest().includes('Vera Lune closes the main stage')).toBe(slot === 'Headline');
});

test('a name that begins with "The" has one article', () => {
  const nation = fesById('nation')!;
  for (let week = 49; week < 52; week++) {
    state.week = week;
    for (const write of [fesNewsDeclined, fesNewsPreview, fesNewsClash]) write(nation);
    for (const tier of ['legendary', 'great', 'flat', 'noshow'] as const)
      fesNewsNight(nation, tier, 50, 'Undercard');
  }
  const said = state.fes.news.map(({ headline, blocks }) =>
    [headline, ...blocks.map(({ p }) => p)].join(' '),
  );
  expect(said.filter((text) => /(the|your|’s|no) the |\ba [aeiou]/i.test(text))).toEqual([]);
});

test('a band is written about in the plural', () => {
  state.name = 'The Copper Wolves';
  fesNewsNight(sxse, 'noshow', 0, 'Undercard');
  expect(latest()).toContain('The Copper Wolves were billed');
});

test.each([
  ['opens', (festival: Festival) => fesNewsOpen(festival, 50)],
  ['has a lineup', fesNewsLineup],
  ['books somebody', (festival: Festival) => fesNewsBooked(festival, fesLineup(festival)[0])],
  ['begins', fesNewsPreview],
])('a festival that %s makes another headline than the nine before it', (_what, write) => {
  const headlines = FESTIVAL_DB.map((festival) => {
    write(festival);
    const { name, short, city } = festival;
    const facts = [
      name,
      short,
      short.replace('The ', ''),
      city,
      ...fesLineup(festival).map((act) => act.name),
    ];
    return facts.reduce((text, fact) => text.replaceAll(fact, '*'), state.fes.news[0]!.headline);
  });
  for (let place = 0; place + 10 <= headlines.length; place++)
    expect(new Set(headlines.slice(place, place + 10)).size).toBe(10);
});

test('festivals that follow each other are written about in other words', () => {
  const wordings = FESTIVAL_DB.map((festival) => {
    fesNewsRejected(festival, 20);
    const { name, short, city, venue } = festival;
    return [name, short, city, venue].reduce((text, fact) => text.replaceAll(fact, ''), latest());
  });
  for (const [place, wording] of wordings.entries())
    expect(wording.split('\n')[0]).not.toBe(wordings[place + 1]?.split('\n')[0]);
});

test('a festival that is younger than the career counts its years from there', () => {
  const editions = [1, 49, 97].map((week) => {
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
  if (week === 1) expect(latest()).not.toMatch(/grown|launched|running since|edition/);
});
