import { highestFirst } from '../../../core/highest-first';
import { canComeOut, isGone, isReleased, wasReleased } from '../../../core/record/is-it-out';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { careerMemory } from '../../../core/this-career';
import { hitsAmong, isHit } from '../../../sim/model/hits';

export type VaultFilter = 'all' | 'released' | 'unreleased' | 'hits';
export type VaultSort = 'streams' | 'quality' | 'newest';

type Pick = (songs: readonly Song[]) => readonly Song[];

export const VAULT_FILTERS: readonly [id: VaultFilter, name: string, pick: Pick][] = [
  ['all', 'All', (songs) => songs],
  ['released', 'Released', (songs) => songs.filter(isReleased)],
  ['unreleased', 'Vault', (songs) => songs.filter((song) => canComeOut(song) && !song.physicalOnly)],
  ['hits', '🔥 Hits', hitsAmong],
];

export const VAULT_SORTS: readonly [id: VaultSort, name: string, by: (song: Song) => number][] = [
  ['streams', 'Streams', ({ streams }) => streams],
  ['quality', 'Quality', ({ quality }) => quality],
  ['newest', 'Newest', ({ id }) => id],
];

/** The chosen filter and order of the list. */
export const vaultChoice = careerMemory<{ filter: VaultFilter; sort: VaultSort }>(() => ({
  filter: 'all',
  sort: 'streams',
}));

export function vaultSongs({ filter, sort } = vaultChoice.value): Song[] {
  const [, , pick] = VAULT_FILTERS.find(([id]) => id === filter)!;
  const [, , by] = VAULT_SORTS.find(([id]) => id === sort)!;
  return highestFirst(pick(state.songs), by);
}

export interface Health {
  name: 'VAULT' | 'VINYL ONLY' | 'TAKEN DOWN' | 'SCRAPPED' | 'HIT' | 'NEW' | 'ACTIVE' | 'STABLE' | 'AGING';
  colour: string;
}

const FAINT = 'var(--color-ink-2)';

/** How a song is doing at the moment. */
export function healthOf(song: Song): Health {
  if (isGone(song)) {
    return { name: wasReleased(song) ? 'TAKEN DOWN' : 'SCRAPPED', colour: 'var(--color-down)' };
  }
  if (song.physicalOnly) return { name: 'VINYL ONLY', colour: FAINT };
  if (!isReleased(song)) return { name: 'VAULT', colour: FAINT };
  const age = song.releasedWeek ? state.week - song.releasedWeek : 0;
  if (isHit(song) && age <= 24) return { name: 'HIT', colour: 'var(--color-gold)' };
  if (age < 4) return { name: 'NEW', colour: 'var(--color-up)' };
  if (age < 12) return { name: 'ACTIVE', colour: '#60a5fa' };
  if (age < 28) return { name: 'STABLE', colour: 'var(--color-verdict-modest)' };
  return { name: 'AGING', colour: FAINT };
}

export function qualityColour(quality: number): string {
  if (quality >= 85) return 'var(--color-violet-light)';
  if (quality >= 70) return '#60a5fa';
  return quality >= 55 ? 'var(--color-verdict-modest)' : 'var(--color-down)';
}
