/*
 * Counts the hand-written lists of names, titles, genres and countries and how far they overlap,
 * then checks that each name can be used as an artist. Whoever edits one of these lists has to
 * bring the expected counts in line, and a count that moves unexpectedly points to a duplicate or
 * a lost entry.
 */
import { expect, it } from 'vitest';
import { isOfficialName } from '../../common/accounts';
import { BUILT_IN_ARTISTS, STANDARD_UNIVERSE } from '../../data/artist-names.data';
import { ARTIST_PACKS } from '../../data/artist-packs';
import { COLLAB_ROSTER } from '../../data/collab-roster.data';
import { COUNTRY_DATA } from '../../data/countries';
import { MASTER_GENRES } from '../../data/genres';
import {
  MORE_ALBUM_TITLES,
  MORE_SONG_TITLES,
  REAL_ALBUM_TITLES,
  REAL_SONG_TITLES,
} from '../../data/titles.data';
import { MISSPELLINGS, OFFICIAL_SPELLINGS } from '../industry/official-spellings.data';
import { npcNameKey } from './artist-name';
import { NPC_MAJOR_NAMES, NPC_SUPERSTAR_NAMES } from './famous-artists.data';
import { NPC_GENRE_MAP, NPC_VERIFIED_TIER1 } from './profile.data';

const distinct = (list: Iterable<string>): number => new Set(list).size;
/**
 * Spellings that differ only in case, punctuation or doubled letters fall together here, so fewer
 * keys than names means that some names count as the same artist.
 */
const keys = (list: readonly string[]): Set<string> => new Set(list.map(npcNameKey));
/**
 * An entry that is repeated in `list` counts each time.
 */
const shared = (list: readonly string[], others: ReadonlySet<string>): number =>
  list.filter((entry) => others.has(entry)).length;

it('the lists of names fit together', () => {
  const pool = new Set(BUILT_IN_ARTISTS);
  const packs = Object.values(ARTIST_PACKS).flatMap((pack) => pack.artists);
  // The roster is turned into keys at once, so it has to be compared with keys. The native artists
  // below keep their spelling and are compared with the names in the pool.
  const roster = COLLAB_ROSTER.map((act) => npcNameKey(act.name));
  const natives = Object.values(COUNTRY_DATA).flatMap((country) => country.nativeArtists);

  // Where a list has several numbers, the first is mostly its length and the next what remains
  // without duplicates: 809 names in the packs are 666 artists, because of repeated names or keys.
  // `nativesInPool` covers the first 11 countries in the order of the table, so moving a country
  // changes it.
  expect({
    pool: [BUILT_IN_ARTISTS.length, pool.size, keys(BUILT_IN_ARTISTS).size],
    standardUniverse: [STANDARD_UNIVERSE.length, keys(STANDARD_UNIVERSE).size],
    packs: [Object.keys(ARTIST_PACKS).length, packs.length, keys(packs).size],
    roster: [roster.length, distinct(roster)],
    rosterInPool: shared(roster, keys(BUILT_IN_ARTISTS)),
    rosterInStandardUniverse: shared(roster, keys(STANDARD_UNIVERSE)),
    famous: [
      NPC_SUPERSTAR_NAMES.size,
      NPC_MAJOR_NAMES.size,
      shared([...NPC_MAJOR_NAMES], NPC_SUPERSTAR_NAMES),
    ],
    verified: [NPC_VERIFIED_TIER1.size, NPC_GENRE_MAP.size],
    natives: [natives.length, distinct(natives)],
    nativesInPool: Object.values(COUNTRY_DATA)
      .slice(0, 11)
      .map((country) => shared(country.nativeArtists, pool)),
    countries: Object.keys(COUNTRY_DATA).length,
    spellings: [OFFICIAL_SPELLINGS.length, MISSPELLINGS.length],
    titles: [distinct(REAL_SONG_TITLES), distinct(REAL_ALBUM_TITLES)],
    allTitles: [
      distinct([...REAL_SONG_TITLES, ...MORE_SONG_TITLES]),
      distinct([...REAL_ALBUM_TITLES, ...MORE_ALBUM_TITLES]),
    ],
    titlesOfBoth: shared(REAL_SONG_TITLES, new Set(REAL_ALBUM_TITLES)),
    genres: MASTER_GENRES.length,
  }).toEqual({
    pool: [618, 618, 615],
    standardUniverse: [99, 99],
    packs: [16, 809, 666],
    roster: [53, 53],
    rosterInPool: 30,
    rosterInStandardUniverse: 21,
    famous: [32, 48, 0],
    verified: [49, 37],
    natives: [358, 314],
    nativesInPool: [73, 37, 17, 8, 10, 0, 0, 12, 5, 8, 6],
    countries: 62,
    spellings: [99, 22],
    titles: [80, 60],
    allTitles: [399, 400],
    titlesOfBoth: 1,
    genres: 51,
  });
  // A name without Latin letters or digits has an empty key, and all such names would be taken for
  // one artist. Comparing with an empty list makes a failure show the names at fault.
  expect([...pool, ...packs, ...natives].filter((name) => !npcNameKey(name) || name !== name.trim())).toEqual(
    [],
  );
  const everybody = [...pool, ...packs, ...natives, ...COLLAB_ROSTER.map(({ name }) => name)];
  // Each misspelling is a pair, and its second part is the right spelling.
  const spellings = [...OFFICIAL_SPELLINGS, ...MISSPELLINGS.map(([, right]) => right)];
  expect([...everybody, ...spellings].filter(isOfficialName)).toEqual([]);
});

it('a country is known by the code and the flag that players expect', () => {
  expect(Object.keys(COUNTRY_DATA).at(-1)).toBe('SA');
  // The United Kingdom is stored as UK, not under its ISO code GB.
  expect(COUNTRY_DATA.GB).toBeUndefined();
  expect([COUNTRY_DATA.UK?.flag, COUNTRY_DATA.NL?.flag]).toEqual(['🇬🇧', '🇳🇱']);
});
