import type { ReachTier } from '../../core/record/chart';
import { remembered } from '../../core/remembered';
import { COLLAB_ROSTER, type RosterTier } from '../../data/collab-roster.data';
import { NPC_MAJOR_NAMES, NPC_SUPERSTAR_NAMES } from '../../data/famous-artists.data';
import { npcHandle, npcHandleHash } from './handle';
import { npcNameKey } from './name-key';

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

/** The row of the roster for an artist, in whatever spelling. */
export const rosterAct = (name: string) => roster.get(npcNameKey(name));

const tierOf = remembered((name): ReachTier => {
  const act = rosterAct(name);
  if (act) return TIER_OF_ROSTER[act.tier];
  const handle = npcHandle(name);
  if (NPC_SUPERSTAR_NAMES.has(handle)) return 'superstar';
  if (NPC_MAJOR_NAMES.has(handle)) return 'major';
  return npcHandleHash(handle) % 100 < 35 ? 'mid' : 'indie';
});

/** How popular an invented artist is. The same name has the same reach in every career. */
export function npcReachTier(name: unknown): ReachTier {
  return tierOf(String(name ?? ''));
}
