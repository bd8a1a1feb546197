/*
 * Tests the catalogue's statuses and filters, the forecast, and campaigns from launch to last
 * week. Each test sets up its own career through `begin`, in week 100 with 50,000 in cash unless
 * it says otherwise. Chance is replaced by fixed numbers, so the outcomes and streams are exact.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { career, project, recordPage, song, useCareer } from '../../../../testing/careers';
import { gameDay } from '../../../core/calendar';
import { setChance } from '../../../core/chance';
import type { Career } from '../../../core/record/career';
import { state } from '../../../core/state';
import { cvtProcessCareerEvolutionWeek } from '../evolution-week';
import { cvtEnsureCareerEvolution } from '../record';
import {
  backCatalogue,
  type CatalogFilter,
  catalogFilter,
  filterCatalogue,
  firstInCatalogue,
} from './back-catalogue';
import { campaignChance, ce3LaunchCatalogCampaign } from './campaign';
import type { CampaignId } from './campaigns.data';
import { asChosen, choicesFor } from './choices';

/**
 * Forecasts lie between 18 and 92 percent, so a draw of 0 succeeds and one of 0.999 fails with any
 * song and campaign.
 */
const WORKS = 0;
const FAILS = 0.999;

// `void` drops the result, because vitest would run a returned function as a cleanup.
beforeEach(() => void recordPage());
// The source of chance is shared, so a fixed number would otherwise carry over into the next test.
afterEach(() => setChance(Math.random));

const begin = (fields: Partial<Career>) => {
  useCareer(career({ week: 100, cash: 50_000, date: gameDay(2026), ...fields }));
  // Keep the current trend from affecting these songs.
  Object.assign(cvtEnsureCareerEvolution().trend, { genre: 'Country', endsWeek: 999 });
};

test('the catalogue knows what lives, what sleeps and what is too young', () => {
  const album = project({ title: 'Tides', status: 'released' });
  // In week 100 the first three are 7, 8 and 56 weeks old, on both sides of the limit of 8 weeks
  // and past one year. The last two must not appear at all.
  const songs = [
    song({ title: 'New', releasedWeek: 93, streams: 5 }),
    song({ title: 'Alive', releasedWeek: 92, weeklyStreams: 9, streams: 70, genre: 'Rock' }),
    song({ title: 'Asleep', releasedWeek: 44, streams: 60, project: album.id }),
    song({ title: 'Copy', isAnniversaryTrack: true }),
    song({ title: 'Taken down', status: 'delisted' }),
  ];
  begin({ songs, projects: [album] });
  const all = backCatalogue();
  expect(all.map(({ status, year }) => [status, year])).toEqual([
    ['new', 2026],
    ['eligible', 2026],
    ['dormant', 2025],
  ]);
  // Starts from the default filter each time, so the cases don't affect each other.
  const found = (changes: Partial<CatalogFilter>) => {
    const filter = { ...catalogFilter.value, ...changes };
    return firstInCatalogue(filterCatalogue(all, filter), filter.sort, 60).map(
      ({ song: { title } }) => title,
    );
  };
  expect(found({})).toEqual(['Alive', 'Asleep', 'New']);
  expect(found({ sort: 'oldest' })).toEqual(['Asleep', 'Alive', 'New']);
  // Found through its album, Tides, despite the capitals and the spaces around the query.
  expect(found({ query: ' TIDE ' })).toEqual(['Asleep']);
  expect(found({ album: 'single', genre: 'Pop' })).toEqual(['New']);
  // No album has the id 404, so that filter goes back to 'all'. Rock stays, because the song Alive
  // still offers it.
  const gone = { ...catalogFilter.value, album: '404', genre: 'Rock' };
  expect(asChosen(gone, choicesFor(all))).toMatchObject({ album: 'all', genre: 'Rock' });
  expect(found({ year: '2025', status: 'dormant', album: String(album.id) })).toEqual(['Asleep']);
});

// The first row adds up to 18 + 33.6 + 15 + 10 + 12 = 88.6, so 89. The third reaches both caps and
// would come to 104, but stops at 92. The last gives 17.5, which rounds to 18.
test.each<[CampaignId, number, number, number, number]>([
  ['playlist', 80, 1_000_000, 200, 89],
  ['sync', 80, 1_000_000, 200, 74],
  ['playlist', 100, 1e8, 240, 92],
  ['sync', 0, 0, 0, 18],
])(
  '%s of a song of quality %d with %d streams at %d buzz: %d percent',
  (id, quality, streams, buzz, percent) => {
    begin({ buzz });
    expect(campaignChance({ quality, streams }, id)).toBe(percent);
  },
);

test('a campaign that works brings streams from the week after on, until its last week', () => {
  const old = song({ releasedWeek: 90, streams: 900_000, weeklyStreams: 10_000 });
  begin({ songs: [old] });
  setChance(() => WORKS);
  expect(ce3LaunchCatalogCampaign(old.id, 'playlist')).toBe(true);
  // Four weeks include the week of the launch: 100 to 103.
  expect(cvtEnsureCareerEvolution().resurgences).toMatchObject([{ startWeek: 100, endWeek: 103 }]);
  expect(() => ce3LaunchCatalogCampaign(old.id, 'playlist')).toThrow('one campaign each game week.');
  // The playlist campaign took 3,000 and left no transaction behind.
  expect([state.cash, state.transactions]).toEqual([47_000, []]);
  setChance(() => 0.5);
  const brought = Array.from({ length: 5 }, () => {
    state.week += 1;
    // Puts the weekly streams back to the same start, so that only the fading of the campaign
    // changes the result.
    old.weeklyStreams = 10_000;
    const { streams } = old;
    // Before fading, 42 % of 10,000 is 4,200, and 13 % of that is 546. This leaves 3,654, 3,108
    // and 2,562, and the expected numbers lie one below each. Weeks 104 and 105 are past the end.
    cvtProcessCareerEvolutionWeek([]);
    return old.streams - streams;
  });
  // 42 % of its weekly streams, and each week 13 % less of that.
  expect(brought).toEqual([3_653, 3_107, 2_561, 0, 0]);
});

test('a pitch that nobody takes costs the same', () => {
  const old = song({ releasedWeek: 1 });
  begin({ songs: [old, song({ releasedWeek: 93 })] });
  setChance(() => FAILS);
  // This song is 7 weeks old. Its refusal must neither cost anything nor use up the week, or the
  // launch on the next line would fail.
  expect(() => ce3LaunchCatalogCampaign(state.songs[1]!.id, 'sync')).toThrow('in 1 week.');
  expect(ce3LaunchCatalogCampaign(old.id, 'sync')).toBe(false);
  const { resurgences, campaignHistory, history } = cvtEnsureCareerEvolution();
  // 50,000 less the 15,000 of the sync pitch, once.
  expect([resurgences.length, state.cash]).toEqual([0, 35_000]);
  expect(campaignHistory).toMatchObject([{ campaign: 'Screen Sync Pitch', success: false }]);
  expect(history).toMatchObject([{ detail: 'Screen Sync Pitch · no placement' }]);
});
