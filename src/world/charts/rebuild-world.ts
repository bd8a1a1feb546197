/*
 * Replaces the industry with one made from the installed packs and saves the game. The artist pool
 * is founded before the chart data is made from scratch, and the player's own entries are set
 * aside first and merged back in afterwards.
 */
import { CHART_DATA } from '../../core/chart-world';
import { saveGame } from '../../core/page';
import type { ChartEntry } from '../../core/record/chart';
import { state } from '../../core/state';
import { ARTIST_PACKS } from '../../data/artist-packs';
import { foundArtistPool } from '../artists/pool';
import { applyNpcEdits, syncNpcArtistUniverse } from '../artists/universe';
import { initChartData } from './seed';

const MOST_ARTISTS = 1_000;
const LEAST_NAMES = 10;
const NOBODY = Array.from({ length: LEAST_NAMES }, (_, index) => `Artist ${index + 1}`);

/** A new industry out of the installed artist packs. Only what the player has on the charts stays. */
export function rebuildWorldFromPacks(): void {
  if (CHART_DATA.artists.length > MOST_ARTISTS) {
    CHART_DATA.artists = [];
    console.info('Cleared artist cache to improve performance.');
  }
  const names = state.installedPacks.flatMap((id) => ARTIST_PACKS[id]?.artists ?? []);
  // With nine names or fewer, the placeholders replace them all instead of filling the gap. An
  // unknown pack adds no names.
  foundArtistPool(names.length < LEAST_NAMES ? NOBODY : names);
  syncNpcArtistUniverse();

  const player = CHART_DATA.artists.find(isPlayer);
  const songs = CHART_DATA.songs.filter(isPlayer);
  const albums = CHART_DATA.albums.filter(isPlayer);
  initChartData();
  applyNpcEdits();
  syncNpcArtistUniverse();

  if (player) CHART_DATA.artists.unshift(player);
  // The player's songs go in at the end, so the list must be sorted again, highest score first.
  CHART_DATA.songs = [...CHART_DATA.songs, ...songs].sort(byScore);
  CHART_DATA.albums = [...CHART_DATA.albums, ...albums].sort(byScore);
  saveGame();
}

const isPlayer = (entry: ChartEntry): boolean => Boolean(entry?.isPlayer);
const byScore = (one: ChartEntry, other: ChartEntry): number => other.chartScore - one.chartScore;
