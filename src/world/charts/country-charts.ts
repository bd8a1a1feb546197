import { chance, pick, uniform, whole } from '../../core/chance';
import { isReleased } from '../../core/record/is-it-out';
import type { Song } from '../../core/record/song';
import type { CountryStreams } from '../../core/record/streams';
import { releasedSongs } from '../../core/released-songs';
import { state } from '../../core/state';
import { COUNTRY_DATA } from '../../data/countries';
import { anySongTitle, newTitles } from '../../data/titles';
import { allMarkets, shareBySize } from '../../sim/week/songs/countries';
import { FAKE_ARTISTS } from '../artists/pool';
import { namesToday } from '../artists/universe';
import { tellCoversApart } from './covers';

interface DrawnChart {
  /** The player's figures for which the chart was worked out. */
  signature: string;
  rows: CountryChartRow[];
}

/** The country charts that were opened this week. */
const REGIONAL_CHARTS = new Map<string, DrawnChart>();
let drawnInWeek = 0;

/**
 * The Top 50 of a country. It is drawn when first opened, and again after a week or when the player's figures have
 * changed. Charts with a key of their own are drawn on their own.
 */
export function getRegionalChartSnapshot(
  countryCode: string,
  specialType: string | null = null,
  cacheKey: string | null = null,
): readonly CountryChartRow[] {
  if (drawnInWeek !== state.week) invalidateRegionalChartCache();
  drawnInWeek = state.week;

  const key = cacheKey ?? [countryCode, state.week, specialType].filter(Boolean).join('_');
  const signature = regionalChartSignature(countryCode);
  const drawn = REGIONAL_CHARTS.get(key);
  if (drawn?.signature === signature) return drawn.rows;
  const rows = generateRegionalData(countryCode, specialType);
  REGIONAL_CHARTS.set(key, { signature, rows });
  return rows;
}

const regionalChartSignature = (countryCode: string): string =>
  releasedSongs()
    .map((song) => `${song.id}:${getSongRegionalChartStreams(song, countryCode)}:${song.weeklyStreams}`)
    .sort()
    .join('|');

/** Makes all country charts be worked out again the next time. */
export function invalidateRegionalChartCache(): void {
  REGIONAL_CHARTS.clear();
}

/** Changes the country charts that exist already. The arrays stay the same, so that open screens see the change. */
export function changeCountryCharts(
  change: (rows: readonly CountryChartRow[]) => readonly CountryChartRow[],
): void {
  for (const { rows } of REGIONAL_CHARTS.values()) rows.splice(0, rows.length, ...change(rows));
}

export function forgetCountryChart(countryCode: string): void {
  REGIONAL_CHARTS.delete(`${countryCode}_${state.week}`);
}

/** A row of a country's Top 50. These charts don't know the week before. */
export interface CountryChartRow {
  id: string | number;
  title: string;
  artist: string;
  cover: string | null;
  isPlayer: boolean;
  score: number;
  streams: number;
  weeklyStreams: number;
  lastRank: null;
  weeksOnChart: number;
  peakRank: number;
  rank: number;
}

type Contender = Omit<CountryChartRow, 'rank' | 'peakRank'>;

const SIZE = 50;
const MOST_ROWS_OF_ARTIST = 2;
const SONGS_OUT = 180;
const LEAST_STREAMS = 10_000;

/** The weekly streams of a number one, for countries where the general formula doesn't fit. */
const MARKET_CEILING: Readonly<Record<string, number>> = {
  US: 18_000_000,
  UK: 5_000_000,
  BR: 4_500_000,
  JP: 3_500_000,
  DE: 3_200_000,
  KR: 3_000_000,
  MX: 3_000_000,
  FR: 2_800_000,
  CA: 2_500_000,
  AU: 2_000_000,
  NG: 800_000,
  ZA: 600_000,
};

const marketCeiling = (code: string): number =>
  MARKET_CEILING[code] ?? Math.round((COUNTRY_DATA[code]?.weight ?? 0.05) * 18_000_000);

/**
 * Works out the Top 50 of a country. With "viral", luck decides about the top; all other types give the normal chart.
 */
function generateRegionalData(countryCode: string, specialType: string | null = null): CountryChartRow[] {
  const rows = [...playerRows(countryCode), ...industryRows(countryCode, specialType === 'viral')];
  const rowsOfArtist = new Map<string, number>();
  const chart = rows
    .sort((one, other) => other.score - one.score)
    .filter(({ artist }) => {
      const count = (rowsOfArtist.get(artist) ?? 0) + 1;
      rowsOfArtist.set(artist, count);
      return count <= MOST_ROWS_OF_ARTIST;
    })
    .slice(0, SIZE)
    .map((row, place) => ({ ...row, rank: place + 1, peakRank: place + 1 }));
  tellCoversApart(chart);
  return chart;
}

const playerRows = (code: string): Contender[] =>
  state.songs
    .filter((song) => isReleased(song) && getSongRegionalChartStreams(song, code) > 0)
    .map((song) => ({
      id: song.id,
      title: song.title,
      artist: state.name,
      cover: song.coverArt,
      isPlayer: true,
      ...streamed(getSongRegionalChartStreams(song, code)),
      lastRank: null,
      weeksOnChart: 1,
    }));

const streamed = (streams: number) => ({ score: streams, streams, weeklyStreams: streams });

/** The artists from this country, without those whom the player has deleted. */
function nativesOf(code: string): string[] {
  const nameToday = namesToday();
  return (COUNTRY_DATA[code]?.nativeArtists ?? []).filter((name) => nameToday(name) !== undefined);
}

function industryRows(code: string, isViral: boolean): Contender[] {
  const natives = nativesOf(code);
  const foreigners = FAKE_ARTISTS.filter((name) => !natives.includes(name));
  const ceiling = marketCeiling(code);
  const growth = 1 + Math.min(state.week / 80, 0.8);

  const newTitle = newTitles(() => anySongTitle(0.6));

  const rows: Contender[] = [];
  for (let slot = 0; slot < SONGS_OUT; slot++) {
    const isNative = natives.length > 0 && (chance(0.65) || foreigners.length === 0);
    const affinity = isNative ? uniform(1.4, 2.2) : code === 'US' ? 1 : uniform(0.15, 0.35);
    const demand = ceiling * (slot + 1) ** -0.72 * growth * affinity * uniform(0.85, 1.15);
    const ordinary = Math.max(LEAST_STREAMS, Math.floor(Math.min(1.2 * ceiling, demand)));
    rows.push({
      id: `reg_${code}_${slot}_${uniform(0, 1).toString(36).slice(2, 6)}`,
      title: newTitle(),
      artist: pick(isNative ? natives : foreigners) ?? 'Artist',
      cover: null,
      isPlayer: false,
      ...streamed(isViral ? Math.floor(ceiling * uniform(0.3, 1)) : ordinary),
      lastRank: null,
      weeksOnChart: isViral ? whole(1, 4) : whole(1, 8),
    });
  }
  return rows;
}

/** This week's streams of the song in a country. */
export const getSongRegionalChartStreams = (song: Song, countryCode: string): number =>
  Math.floor(song.regionalWeekly[countryCode] ?? 0);

/** Adds streams by country to the figures of this week and of all time. */
export function addCountryStreams(song: Song, streams: CountryStreams): void {
  song.regionalWeekly = { ...song.regionalWeekly };
  for (const ledger of [song.regionalWeekly, song.regionalStreams]) {
    for (const country in streams) ledger[country] = (ledger[country] ?? 0) + streams[country]!;
  }
}

/** Adds extra streams, which come from all countries. */
export function addSongRegionalWeeklyStreams(song: Song, amount: number): void {
  const extra = Math.floor(amount);
  if (extra > 0) addCountryStreams(song, shareBySize(extra, allMarkets()));
}
