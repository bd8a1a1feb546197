import { handleOf } from '../../common/accounts';
import { state } from '../../core/state';
import { ARTIST_PACKS } from '../../data/artist-packs';
import { MASTER_GENRES } from '../../data/genres';
import { chirpAccountImage } from './account-picture';
import { npcDraw, npcHandleHash, npcNameKey } from './artist-name';
import { NPC_BIO_TEMPLATES, NPC_CITIES, NPC_GENRE_MAP, NPC_LABELS } from './profile.data';
import { npcReachTier, rosterAct } from './reach-tier';

/**
 * The profile of an invented artist in social apps. Like their reach, music and figures, it is worked out from the name and
 * never stored. Whom the player renames becomes somebody else in it.
 */
export interface NPCProfile {
  name: string;
  handle: string;
  pfp: string;
  verified: boolean;
  followers: number;
  following: number;
  bio: string;
  genre: string;
  city: string;
  /** The record label on their songs, or "Independent". */
  label: string;
}

const genreOfPack = new Map(
  Object.values(ARTIST_PACKS).flatMap(({ artists, genre }) =>
    genre ? artists.map((name) => [npcNameKey(name), genre] as const) : [],
  ),
);

/** What an invented artist plays. Whoever can be booked plays what the agency says, and others what their pack is about. */
export function npcGenre(name: string): string {
  const handle = handleOf(name);
  const draw = npcDraw(npcHandleHash(handle), 1);
  return (
    rosterAct(name)?.genre ??
    NPC_GENRE_MAP.get(handle) ??
    genreOfPack.get(npcNameKey(name)) ??
    MASTER_GENRES[draw % MASTER_GENRES.length]!
  );
}

export function getNPCProfile(name: string): NPCProfile {
  const handle = handleOf(name);
  const seed = npcHandleHash(handle);
  const draw = (index: number, below: number): number => npcDraw(seed, index) % below;
  const from = (list: readonly string[], index: number): string => list[draw(index, list.length)]!;

  const reach = npcReachTier(name);
  const verified = reach === 'superstar' || reach === 'major' || draw(0, 100) < 35;
  const genre = npcGenre(name);
  const city = from(NPC_CITIES, 2);
  const { ownedLabel } = state;
  const signedBy = ownedLabel?.roster.some((artist) => artist.name === name) ? ownedLabel.name : null;
  const words = from(NPC_BIO_TEMPLATES, 4);
  const usualLabel = from(NPC_LABELS, 3);
  const bio = words.replace('{genre}', genre).replace('{city}', city).replace('{label}', usualLabel);

  let [least, spread] = verified ? [500_000, 4_500_000] : [10_000, 490_000];
  if (reach === 'superstar') [least, spread] = [35_000_000, 140_000_000];
  if (reach === 'major') [least, spread] = [5_000_000, 65_000_000];

  return {
    name,
    handle,
    pfp: chirpAccountImage(handle, name),
    verified,
    followers: least + draw(5, spread),
    following: 100 + draw(7, 2_000),
    bio,
    genre,
    city,
    label: signedBy ?? (words.startsWith('Independent') ? 'Independent' : usualLabel),
  };
}
