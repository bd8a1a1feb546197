import { handleOf } from '../../common/accounts';
import { pick } from '../../core/chance';
import type { ReachTier } from '../../core/record/chart';
import { remembered } from '../../core/remembered';
import { COLLAB_ROSTER, type RosterTier } from '../../data/collab-roster.data';
import { npcHandleHash, npcNameKey } from './artist-name';
import { NPC_MAJOR_NAMES, NPC_SUPERSTAR_NAMES } from './famous-artists.data';
import { FAKE_ARTISTS } from './pool';

const TIER_OF_ROSTER: Record<RosterTier, ReachTier> = {
  Iconic: 'superstar',
  Legend: 'superstar',
  Superstar: 'major',
  'Global Star': 'major',
  Rising: 'mid',
  Street: 'indie',
  Bedroom: 'indie',
};

const roster = new Map(COLLAB_ROSTER.map((act) => [npcNameKey(act.name), act]));

/** The artist's row in the booking agency's roster, however the name is spelled. */
export const rosterAct = (name: string) => roster.get(npcNameKey(name));

const tierOf = remembered((name): ReachTier => {
  const act = rosterAct(name);
  if (act) return TIER_OF_ROSTER[act.tier];
  const handle = handleOf(name);
  if (NPC_SUPERSTAR_NAMES.has(handle)) return 'superstar';
  if (NPC_MAJOR_NAMES.has(handle)) return 'major';
  return npcHandleHash(handle) % 100 < 35 ? 'mid' : 'indie';
});

/** How popular an invented artist is. This depends only on the name, so it is the same in every career. */
export const npcReachTier = (name: unknown): ReachTier => tierOf(String(name ?? ''));

let ranked = { pool: [] as readonly string[], tiers: {} as Partial<Record<ReachTier, string[]>> };

function artistsOfTier(tier: ReachTier): readonly string[] {
  if (ranked.pool !== FAKE_ARTISTS) {
    ranked = { pool: FAKE_ARTISTS, tiers: {} };
    for (const name of FAKE_ARTISTS) {
      ranked.tiers[npcReachTier(name)] ??= [];
      ranked.tiers[npcReachTier(name)]!.push(name);
    }
  }
  return ranked.tiers[tier] ?? [];
}

/** A random artist of this tier, or any artist if there is none. */
export function npcArtistFromTier(tier: ReachTier): string {
  return pick(artistsOfTier(tier)) ?? pick(FAKE_ARTISTS) ?? 'Artist';
}

export type Range = readonly [low: number, high: number];

const WEEKLY_STREAMS: Record<ReachTier, Range> = {
  superstar: [24_000_000, 110_000_000],
  major: [7_000_000, 36_000_000],
  mid: [1_000_000, 8_000_000],
  indie: [100_000, 1_600_000],
};

const WEEKLY_UNITS: Record<ReachTier, Range> = {
  superstar: [260_000, 950_000],
  major: [80_000, 340_000],
  mid: [12_000, 85_000],
  indie: [1_000, 15_000],
};

/** Weekly streams of a song by an artist of this tier. A missing tier counts as `indie`. */
export const npcWeeklyRange = (tier: ReachTier | undefined): Range => WEEKLY_STREAMS[tier ?? 'indie'];
/** Weekly album units by an artist of this tier. */
export const npcAlbumWeeklyRange = (tier: ReachTier | undefined): Range => WEEKLY_UNITS[tier ?? 'indie'];
