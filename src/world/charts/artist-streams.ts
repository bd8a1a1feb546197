import type { ChartArtist, ReachTier } from '../../core/record/chart';
import { npcReachTier } from '../artists/reach-tier';
import type { Range } from '../artists/tier-figures';

/** How often a fan plays the artist in a week. */
const PLAYS_PER_FAN: Record<ReachTier, Range> = {
  superstar: [3, 5],
  major: [0.9, 1.9],
  mid: [0.35, 0.85],
  indie: [0.12, 0.35],
};

/** The weekly streams of an invented artist: from the fans, who play some names more than others, and from the songs out. */
export function npcCompetitiveArtistStreams(
  artist: Pick<ChartArtist, 'name' | 'tier' | 'totalFans'>,
  activeSongStreams: number,
): number {
  const name = String(artist.name || 'Artist');
  const [low, high] = PLAYS_PER_FAN[artist.tier ?? npcReachTier(name)];
  const plays = low + ((nameHash(name) % 1_000) / 999) * (high - low);
  const fans = Math.max(0, Number(artist.totalFans) || 0);
  return Math.floor(fans * plays + Math.max(0, activeSongStreams || 0) * 0.35);
}

function nameHash(name: string): number {
  let hash = 0;
  for (let index = 0; index < name.length; index++) hash = (hash * 31 + name.charCodeAt(index)) % 2 ** 32;
  return hash;
}
