import { BUILT_IN_ARTISTS } from '../../data/artist-names.data';
import { identityKey } from './artist-name';
import { ARTIST_POOL, FAKE_ARTISTS, replaceArtistPool } from './pool';
import { artistsOfTier, npcReachTier } from './reach-tier';
import { namesToday, syncNpcArtistUniverse } from './universe';

/**
 * Artists of every genre whom few people know: the smallest of the industry, and those who aren't in its charts and apps
 * yet. In an industry of some hundred artists, only stars play Hip-Hop or R&B.
 */
export function littleKnownArtists(): string[] {
  const known = new Set(FAKE_ARTISTS.map(identityKey));
  const nameToday = namesToday();
  const strangers = BUILT_IN_ARTISTS.flatMap((original) => nameToday(original) ?? []).filter((name) => {
    const tier = npcReachTier(name);
    return (tier === 'indie' || tier === 'mid') && !known.has(identityKey(name));
  });
  return [...artistsOfTier('indie'), ...strangers];
}

/** From now on, the whole industry knows the artist. */
export function joinIndustry(name: string): void {
  if (FAKE_ARTISTS.includes(name)) return;
  replaceArtistPool([...ARTIST_POOL, { original: name, name }]);
  syncNpcArtistUniverse();
}
