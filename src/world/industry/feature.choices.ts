/*
 * Offers random actions on the industry for simulated play. Each entry picks its target and
 * returns an action to tap, or a falsy value if it has nothing to offer this time. The taps call
 * the same functions as the screens do.
 */
import type { Ideas } from '../../../testing/choice';
import { chance, pick, whole } from '../../core/chance';
import { ARTIST_PACKS } from '../../data/artist-packs';
import { packChange } from './change-packs';
import {
  addNewNPCArtist,
  confirmDeleteNPC,
  industryArtists,
  liveCommitNPC,
  refreshIndustry,
  saveNPCStats,
} from './edit-artist';

const anyArtist = () => pick(industryArtists());

/**
 * Negative buzz is included on purpose of range, as the editor sets no lower bound. With so few
 * possible names, doubles can occur.
 */
const typed = () => ({
  name: `Artist ${whole(1, 999)}`,
  buzz: whole(-5, 5_000),
  fans: whole(0, 1e7),
});

/** Few players do this often. */
export const choices: Ideas = {
  'add a pack of artists, or take it out': () => {
    const id = pick(Object.keys(ARTIST_PACKS))!;
    // This takes a few seconds, during which a player just waits.
    return chance(0.1) && { on: id, tap: () => void packChange(id).work(() => {}) };
  },
  'edit an artist': () => {
    const artist = anyArtist();
    if (!artist) return;
    const fields = typed();
    // Whether the player is still typing or leaves the field is drawn at the tap, not when the
    // action is offered.
    const tap = () =>
      chance(0.5) ? liveCommitNPC(artist.id, fields) : saveNPCStats(artist.id, fields, artist.name);
    return chance(0.3) && { on: artist.name, tap };
  },
  'invent an artist': () => {
    const { name, buzz } = typed();
    return chance(0.3) && { on: name, tap: () => addNewNPCArtist(name, buzz) };
  },
  'delete an artist': () => {
    // Becomes false when the chance fails and undefined when nobody is left. Both end the entry
    // without an action.
    const artist = chance(0.3) && anyArtist();
    return artist && { on: artist.name, isOnce: true, tap: () => confirmDeleteNPC(artist.id) };
  },
  'look at the industry': () => ({ tap: refreshIndustry }),
};
