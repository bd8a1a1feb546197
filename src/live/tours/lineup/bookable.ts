/*
 * Finds the artists who can join a tour and orders them by how near they are to the player in
 * fans.
 */
import { CHART_DATA } from '../../../core/chart-world';
import { count } from '../../../core/numbers';
import type { ChartArtist } from '../../../core/record/chart';
import { state } from '../../../core/state';

/** Artists who can share the stage. Those with a similar number of fans come first. */
export function bookableArtists(): ChartArtist[] {
  // Compares sizes by ratio: 999 fans give 3 and 99,999 give 5. Adding 1 keeps zero fans at 0
  // instead of minus infinity.
  const size = (fans: unknown) => Math.log10(count(fans) + 1);
  const mine = size(state.fans);
  const distance = ({ totalFans }: ChartArtist) => Math.abs(size(totalFans) - mine);
  // Starts with the player's own name. `add` returns the set, which counts as true, so the first
  // artist of each name stays and later ones drop out.
  const names = new Set([state.name]);
  return CHART_DATA.artists
    .filter(({ name, isPlayer }) => !isPlayer && !names.has(name) && names.add(name))
    .sort((one, other) => distance(one) - distance(other));
}

/**
 * Artists without an id go by their name, which is unique within `bookableArtists`.
 */
export const artistId = ({ id, name }: Pick<ChartArtist, 'id' | 'name'>): string | number => id ?? name;
