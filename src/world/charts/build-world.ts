import { CHART_DATA, emptyChartWorld, replaceChartWorld } from '../../core/chart-world';
import { saveGame } from '../../core/page';
import type { ChartEntry } from '../../core/record/chart';
import { state } from '../../core/state';
import { ARTIST_PACKS } from '../../data/artist-packs';
import { FAKE_ARTISTS, foundArtistPool, resetArtistPool } from '../artists/pool';
import { applyNpcEdits, companions, syncNpcArtistUniverse } from '../artists/universe';
import { invalidateRegionalChartCache } from './country-charts';
import { initChartData } from './seed';

const MOST_ARTISTS = 1_000;
const LEAST_NAMES = 10;
const NOBODY = Array.from({ length: LEAST_NAMES }, (_, index) => `Artist ${index + 1}`);

/** Builds a new industry from the installed artist packs. Only the player's chart entries stay, and whoever works with them. */
export function rebuildWorldFromPacks(): void {
  if (CHART_DATA.artists.length > MOST_ARTISTS) {
    CHART_DATA.artists = [];
    console.info('Cleared artist cache to improve performance.');
  }
  poolFromPacks();
  syncNpcArtistUniverse();

  const player = CHART_DATA.artists.find(isPlayer);
  const songs = CHART_DATA.songs.filter(isPlayer);
  const albums = CHART_DATA.albums.filter(isPlayer);
  initChartData();
  applyNpcEdits();
  syncNpcArtistUniverse();

  if (player) CHART_DATA.artists.unshift(player);
  CHART_DATA.songs = [...CHART_DATA.songs, ...songs].sort(byScore);
  CHART_DATA.albums = [...CHART_DATA.albums, ...albums].sort(byScore);
  invalidateRegionalChartCache();
  saveGame();
}

function poolFromPacks(): void {
  const names = state.installedPacks.flatMap((id) => ARTIST_PACKS[id]?.artists ?? []);
  foundArtistPool([...(names.length < LEAST_NAMES ? NOBODY : names), ...companions()]);
}

const isPlayer = (entry: ChartEntry): boolean => Boolean(entry?.isPlayer);
const byScore = (one: ChartEntry, other: ChartEntry): number => other.chartScore - one.chartScore;

const ENOUGH = 50;

/** Whether enough artists are there for the charts. If the player has deleted many, a small industry is complete, too. */
export const hasIndustry = (): boolean =>
  hasEnough(CHART_DATA.songs, ENOUGH) &&
  hasEnough(CHART_DATA.albums, ENOUGH) &&
  hasEnough(CHART_DATA.artists, Math.min(ENOUGH, FAKE_ARTISTS.length));

/** Makes sure that there is an industry for the charts. True if it had to be rebuilt. */
export function ensureChartPools(): boolean {
  for (const list of ['songs', 'albums', 'artists'] as const) {
    if (!Array.isArray(CHART_DATA[list])) CHART_DATA[list] = [];
  }
  syncNpcArtistUniverse();
  if (hasIndustry()) return false;

  initChartData();
  applyNpcEdits();
  syncNpcArtistUniverse();
  return true;
}

function hasEnough(entries: readonly ChartEntry[], count: number): boolean {
  return entries.filter((entry) => entry && !entry.isPlayer).length >= count;
}

/** Clears the industry of the last career. Call this before another one is loaded or created. */
export function resetChartWorld(): void {
  replaceChartWorld(emptyChartWorld());
  resetArtistPool();
  invalidateRegionalChartCache();
}
