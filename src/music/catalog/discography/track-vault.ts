/*
 * Holds the rules behind the vault: which songs a filter picks, how they are ordered, and which
 * label and colour a song gets. The page keeps its choice in vaultChoice and passes it to
 * vaultSongs, which looks up both tables and sorts the picked songs. Labels depend on state.week,
 * so they change as the career goes on without anything being stored on the song.
 */
import { isReleased } from '../../../core/record/is-it-out';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { careerMemory } from '../../../core/this-career';
import { highestFirst } from '../highest-first';
import { isHit } from '../song-facts';

export type VaultFilter = 'all' | 'released' | 'unreleased' | 'hits';
type VaultSort = 'streams' | 'quality' | 'newest';

type Pick = (songs: readonly Song[]) => readonly Song[];

/**
 * 'released' and 'unreleased' don't cover everything: a song that is physical only and not
 * released is in neither. A delisted song counts as unreleased.
 */
export const VAULT_FILTERS: readonly [id: VaultFilter, name: string, pick: Pick][] = [
  ['all', 'All', (songs) => songs],
  ['released', 'Released', (songs) => songs.filter(isReleased)],
  ['unreleased', 'Vault', (songs) => songs.filter((song) => !isReleased(song) && !song.physicalOnly)],
  ['hits', '🔥 Hits', (songs) => songs.filter(isHit)],
];

/**
 * Each key is a number sorted from high to low, so 'newest' relies on later songs having higher
 * ids.
 */
export const VAULT_SORTS: readonly [id: VaultSort, name: string, by: (song: Song) => number][] = [
  ['streams', 'Streams', ({ streams }) => streams],
  ['quality', 'Quality', ({ quality }) => quality],
  ['newest', 'Newest', ({ id }) => id],
];

/** The chosen filter and order of the list. */
export interface VaultChoice {
  filter: VaultFilter;
  sort: VaultSort;
}

export const WHOLE_VAULT: VaultChoice = { filter: 'all', sort: 'streams' };

export const vaultChoice = careerMemory(() => WHOLE_VAULT);

export function vaultSongs({ filter, sort }: VaultChoice): Song[] {
  // The assertions here hold because both tables have a row for each id of their type; a new id
  // needs its row.
  const [, , pick] = VAULT_FILTERS.find(([id]) => id === filter)!;
  const [, , by] = VAULT_SORTS.find(([id]) => id === sort)!;
  // The filter 'all' hands over state.songs itself, so the sort must not reorder its input.
  return highestFirst(pick(state.songs), by);
}

export interface Health {
  name: 'VAULT' | 'HIT' | 'NEW' | 'ACTIVE' | 'STABLE' | 'AGING';
  /** Its colour as a class. */
  tone: string;
}

const FAINT = 'text-ink-2';

/** How a song is doing at the moment. */
export function healthOf(song: Song): Health {
  if (!isReleased(song)) return { name: 'VAULT', tone: FAINT };
  // A released song without a week counts as brand new.
  const age = song.releasedWeek ? state.week - song.releasedWeek : 0;
  // Comes before the steps by age, or a hit of 3 weeks would be NEW.
  if (isHit(song) && age <= 24) return { name: 'HIT', tone: 'text-[#fb923c]' };
  if (age < 4) return { name: 'NEW', tone: 'text-up' };
  if (age < 12) return { name: 'ACTIVE', tone: 'text-[#60a5fa]' };
  if (age < 28) return { name: 'STABLE', tone: 'text-verdict-modest' };
  return { name: 'AGING', tone: FAINT };
}

/**
 * The limits are inclusive: 85 is violet, 84 blue, 55 modest and 54 down.
 */
export function qualityTone(quality: number): string {
  if (quality >= 85) return 'text-violet-light';
  if (quality >= 70) return 'text-[#60a5fa]';
  return quality >= 55 ? 'text-verdict-modest' : 'text-down';
}
