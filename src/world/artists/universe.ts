import { CHART_DATA } from '../../core/chart-world';
import type { ChartArtist, NpcEdit, ReachTier } from '../../core/record/chart';
import { state } from '../../core/state';
import { ARTIST_PACKS } from '../../data/artist-packs';
import { COLLAB_ROSTER } from '../../data/collab-roster.data';
import { artistPicture, TOTAL_ARTIST_IMAGES } from '../../data/pictures';
import { identityKey } from './name-key';
import { FAKE_ARTISTS, replaceArtistPool } from './pool';
import { npcReachTier, rosterAct } from './reach-tier';

const NEWCOMER: Record<ReachTier, { fans: number; buzz: number }> = {
  superstar: { fans: 30_000_000, buzz: 1_200 },
  major: { fans: 3_000_000, buzz: 450 },
  mid: { fans: 250_000, buzz: 100 },
  indie: { fans: 25_000, buzz: 25 },
};

/**
 * Brings the pool of names and the artists of the chart world together: everybody of the pool, the installed packs and
 * the roster exists once, under the name the player gave, and nobody whom the player deleted.
 */
export function syncNpcArtistUniverse(): void {
  if (!Array.isArray(CHART_DATA.artists)) return;
  const changes = readEdits(state.npcEdits ?? {});
  const player = identityKey(state.name);
  const packs = (state.installedPacks ?? []).flatMap((id) => ARTIST_PACKS[id]?.artists ?? []);
  const everybody = [...FAKE_ARTISTS, ...packs, ...COLLAB_ROSTER.map((act) => act.name)];

  const pool = mergedNames(everybody, changes, player);
  replaceArtistPool(pool);
  CHART_DATA.artists = alignedArtists(CHART_DATA.artists, pool, changes, player);
}

interface Changes {
  /** Keys of artists who are gone. */
  deleted: Set<string>;
  /** The name that the player gave, by the key of the old one. */
  renamed: Map<string, string>;
}

function readEdits(edits: Record<string, NpcEdit>): Changes {
  const changes: Changes = { deleted: new Set(), renamed: new Map() };
  for (const [key, edit] of Object.entries(edits)) {
    if (!edit) continue;
    if (edit.deleted) {
      for (const name of [key, edit.name, edit.orig]) if (name) changes.deleted.add(identityKey(name));
    } else if (edit.name) {
      for (const name of [key, edit.orig]) if (name) changes.renamed.set(identityKey(name), edit.name);
    }
  }
  return changes;
}

function mergedNames(names: readonly string[], { deleted, renamed }: Changes, player: string): string[] {
  const merged = new Map<string, string>();
  for (const name of names) {
    const original = identityKey(name);
    const shown = renamed.get(original) ?? name;
    const key = identityKey(shown);
    if (key && key !== player && !deleted.has(original) && !merged.has(key)) merged.set(key, shown);
  }
  return [...merged.values()];
}

function alignedArtists(
  artists: readonly ChartArtist[],
  pool: readonly string[],
  { deleted, renamed }: Changes,
  player: string,
): ChartArtist[] {
  const seen = new Set<string>();
  const isNew = (key: string, original: string): boolean => {
    if (!key || deleted.has(original) || seen.has(key) || seen.has(original)) return false;
    seen.add(key).add(original);
    return true;
  };

  const aligned = artists.filter(
    (artist) =>
      artist &&
      (artist.isPlayer || isNew(identityKey(artist.name), identityKey(artist._orig || artist.name))),
  );
  const ids = new Set(aligned.map(({ id }) => id));
  for (const [index, name] of pool.entries()) {
    const original = identityKey(name);
    const shown = renamed.get(original) ?? name;
    const key = identityKey(shown);
    if (key === player || !isNew(key, original)) continue;
    // Artists who came when the pool was another one may have the number already.
    let number = index;
    while (ids.has(`npc_pool_${number}`)) number += pool.length;
    aligned.push({ ...newcomer(shown, name, index), id: `npc_pool_${number}` });
  }
  return aligned;
}

function newcomer(shown: string, name: string, index: number): Omit<ChartArtist, 'id'> {
  const tier = npcReachTier(name);
  const { fans, buzz } = NEWCOMER[tier];
  return {
    name: shown,
    pic: artistPicture((index % TOTAL_ARTIST_IMAGES) + 1),
    isPlayer: false,
    tier,
    totalFans: fans,
    buzz: rosterAct(name)?.buzz || buzz,
    weeklyStreams: Math.floor(fans * 0.45),
    chartScore: 0,
    peakRank: 101,
    weeksOnChart: 1,
    lastRank: null,
    rank: 101,
  };
}
