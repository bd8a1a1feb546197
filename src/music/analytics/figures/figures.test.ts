/*
 * Tests the figures shown for songs and albums: chart runs, credits, trends, dates and debuts.
 * Before each test a new career is set to week 12, and several tests then write to the shared
 * state directly. The expected values depend on that week.
 */
import { beforeEach, expect, test } from 'vitest';
import { career, project, song, useCareer } from '../../../../testing/careers';
import { phoneDate } from '../../../common/date-text';
import type { ChartSong } from '../../../core/record/chart';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import {
  getOfficialProjectDebut,
  getOfficialSongDebut,
  isExactDebutRecord,
} from '../../catalog/official-debut';
import { releaseLabelOf } from '../../catalog/release-label';
import { artistOf, guestLine, statusLabel, writersOf } from '../../catalog/song-facts';
import { trendOf } from '../deep-dive/figures';
import { savedDateForWeek } from './saved-date';
import { chartRunFacts } from './song-chart';

beforeEach(() => {
  // Months count from 0, so this is 19 March 2024, a Tuesday.
  useCareer(career({ week: 12, date: new Date(2024, 2, 19) }));
});

const onChart = (id: number | string, rank: number) => [{ id, rank } as ChartSong];

test('a printed chart overrules what the song remembers of its run', () => {
  // Week 0 is dropped as no real chart week. Week 8 is noted twice, and the later rank, 31, stays.
  const track = song({
    bestRank: 9,
    chartRun: [
      { week: 0, rank: 3 },
      { week: 8, rank: 40 },
      { week: 8, rank: 31 },
      { week: 10, rank: 20 },
      { week: 11, rank: 12 },
    ],
  });
  // The last chart belongs to the current week, so these three are weeks 10, 11 and 12. The song
  // is absent from the first, which removes its own rank 20; the second replaces 12 with 9. Its id
  // is text here and must match all the same.
  state.chartHistory.hot100 = [onChart('npc_1', 1), onChart(String(track.id), 9), onChart('npc_1', 1)];
  expect(chartRunFacts(track).run).toEqual([
    { week: 8, rank: 31 },
    { week: 11, rank: 9 },
  ]);
  // The run ends in week 11 and it is week 12, so there is no rank for now.
  expect(chartRunFacts(track)).toMatchObject({ peak: 9, now: null });

  // With a fourth chart the stored weeks begin at 9, and the new one is week 12, which puts the
  // song at 15 now.
  state.chartHistory.hot100.push(onChart(track.id, 15));
  expect(chartRunFacts(track)).toMatchObject({ peak: 9, now: 15 });
});

test('whose record it is, and what became of it', () => {
  const facts = (fields: Partial<Song>) => {
    const one = song(fields);
    return [statusLabel(one), artistOf(one), writersOf(one), guestLine(one), releaseLabelOf(one)];
  };
  // The player is a guest on Cleo's song, so Cleo is both artist and writer, and the player's name
  // moves to the guest line.
  const guest = { guestFeature: true, artist: 'Cleo', mainArtist: 'Cleo', isFeature: true };
  Object.assign(state.label, { signed: true, name: 'Harbor' });
  expect(facts(guest)).toEqual(['Released', 'Cleo', 'Cleo', state.name, 'Harbor']);
  expect(facts({ status: 'delisted' })).toEqual(['Taken down', state.name, state.name, '', 'Harbor']);
  expect(facts({ status: 'scrapped' })[0]).toBe('In the vault');
});

// Released in week 2, the first two songs are 10 weeks old and average 100 streams a week. 108 and
// 82 therefore hit the limits 1.08 and 0.82 exactly, and both limits belong to the outer trends. A
// song from this week counts as one week old, so 500 against 500 is stable.
test.each([
  [{ weeklyStreams: 108, streams: 1000, releasedWeek: 2 }, 'Rising'],
  [{ weeklyStreams: 82, streams: 1000, releasedWeek: 2 }, 'Cooling'],
  [{ weeklyStreams: 500, streams: 500, releasedWeek: 12 }, 'Stable'],
  [{ status: 'unreleased' as const }, 'Cooling'],
])('%j is %s', (fields, trend) => {
  expect(trendOf(song(fields))).toBe(trend);
});

test('weeks are dated as the game counted them', () => {
  // Ten weeks before that Tuesday is 9 January, yet the Monday of that week is expected, so
  // plainly subtracting 70 days would fail here.
  expect(savedDateForWeek(2)).toBe(phoneDate(new Date(2024, 0, 8), 'short'));
  expect(savedDateForWeek(null)).toBe('Not recorded');
});

// A recorded 0 is a real debut and isn't replaced by the 50,000. Negative numbers become 0,
// numeric text is read as a number, and unreadable text falls back to debutStreams.
test.each([
  [{ officialDebutStreams: 0, debutStreams: 50_000 }, 0, true],
  [{ officialDebutStreams: -7 }, 0, true],
  [{ officialDebutStreams: '1200' as never }, 1200, true],
  [{ officialDebutStreams: 'many' as never, debutStreams: 300 }, 300, true],
  [{ debutStreams: 300 }, 300, false],
  [{}, null, false],
])('the debut of a song with %j is %j', (fields, debut, isExact) => {
  expect(getOfficialSongDebut(song(fields))).toBe(debut);
  expect(isExactDebutRecord(song(fields))).toBe(isExact);
});

test('an album without a debut of its own has that of its songs', () => {
  const album = project();
  expect(getOfficialProjectDebut(album)).toBeNull();
  // 10,000 and 5,000 count, the second although its album id is text. The third song has no debut
  // to add, and the 99 belong to no album.
  state.songs = [
    song({ project: album.id, debutStreams: 10_000 }),
    song({ project: String(album.id) as never, debutStreams: 5_000 }),
    song({ project: album.id }),
    song({ debutStreams: 99 }),
  ];
  expect(getOfficialProjectDebut(album)).toBe(15_000);
  // The album's own first week takes precedence over the sum of its songs.
  album.firstWeekStreams = 700;
  expect(getOfficialProjectDebut(album)).toBe(700);
});
