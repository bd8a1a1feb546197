import { CHART_DATA } from '../../core/chart-world';
import type { LabelMate } from '../../core/record/business';
import type { ChartArtist, NpcEdit, ReachTier } from '../../core/record/chart';
import { state } from '../../core/state';
import { BUILT_IN_ARTISTS } from '../../data/artist-names.data';
import { ARTIST_PACKS } from '../../data/artist-packs';
import { COLLAB_ROSTER } from '../../data/collab-roster.data';
import { identityKey } from './artist-name';
import { collabName } from './collab-names';
import { idsOnArtistChart, isDeleted, type NpcEdits, originalsOf, personOf, readNpcEdits } from './edits';
import { giveFaces } from './faces';
import { ARTIST_POOL, foundArtistPool, namesOf, type PoolArtist, replaceArtistPool } from './pool';
import { npcReachTier, rosterAct } from './reach-tier';

/**
 * Applies the player's changes to the chart world, the artist pool and the player's label mates. Whoever was edited has
 * the fans and the buzz again that the player set.
 */
export function applyNpcEdits(): void {
  if (!state.npcEdits) return;
  const edits = readNpcEdits();
  const artists = (CHART_DATA.artists ?? []).filter((artist) => artist && !isDeleted(artist, edits));
  const here = new Set(artists.map(personOf));
  for (const [person, edit] of edits.byPerson) {
    if (edit.obj && !edit.deleted && !here.has(person)) artists.unshift(created(person, edit.obj));
  }
  for (const artist of artists) {
    const edit = artist.isPlayer ? undefined : edits.byPerson.get(personOf(artist));
    if (edit && !edit.deleted) rewrite(artist, edit);
  }
  CHART_DATA.artists = artists;
  for (const mate of state.label.mates) if (mate) rewriteMate(mate, edits);
  replaceArtistPool(settledPool([], edits));
}

const created = (person: string, artist: ChartArtist): ChartArtist => ({ ...artist, _orig: person });

function rewrite(artist: ChartArtist, { orig, name, pic, buzz, fans }: NpcEdit): void {
  artist._orig ||= orig;
  if (name) artist.name = name;
  if (pic) artist.pic = pic;
  if (typeof buzz === 'number') artist.buzz = buzz;
  if (typeof fans === 'number') artist.totalFans = fans;
}

/** A label mate is stored with the name they had on joining, so look for the person first by that name. */
function rewriteMate(mate: LabelMate, { byPerson, byName }: NpcEdits): void {
  const edit = (!mate._orig && byName.get(identityKey(mate.name))) || byPerson.get(personOf(mate));
  if (!edit || edit.deleted) return;
  mate._orig ||= edit.orig;
  if (edit.name) mate.name = edit.name;
  if (edit.pic) mate.img = edit.pic;
}

/**
 * When a career is opened, all artists of the game join those who are already there. Only those of packs that the player
 * hasn't installed stay away.
 */
export function gatherArtists(): void {
  const away = new Set(
    Object.entries(ARTIST_PACKS).flatMap(([id, { artists }]) =>
      state.installedPacks.includes(id) ? [] : artists.map(identityKey),
    ),
  );
  const joining = BUILT_IN_ARTISTS.filter((name) => !away.has(identityKey(name)));
  foundArtistPool([...joining, ...originalsOf(CHART_DATA.artists), ...companions()]);
}

const EVERYBODY = [...BUILT_IN_ARTISTS, ...Object.values(ARTIST_PACKS).flatMap(({ artists }) => artists)];

/** Artists who work with the player: on the same label, on the player's own, or as guests on a song. They always stay. */
export function companions(): string[] {
  const { label, ownedLabel, songs } = state;
  const named = [...label.mates, ...(ownedLabel?.roster ?? []), ...songs.flatMap(({ collabs }) => collabs)];
  const keys = new Set(named.map(({ name }) => identityKey(name)));
  const nameToday = namesToday();
  return EVERYBODY.filter((original) => {
    const name = nameToday(original);
    return name && [original, name, collabName(name)].some((each) => keys.has(identityKey(each)));
  });
}

/** The first names of all artists whom the player has installed, and of those who can be booked. */
const usualArtists = (): string[] => [
  ...state.installedPacks.flatMap((id) => ARTIST_PACKS[id]?.artists ?? []),
  ...COLLAB_ROSTER.map((act) => act.name),
];

/**
 * Makes the artist pool and the chart world hold the same artists: those of the pool, the installed packs and the
 * roster, once each, with the names that the player gave them. Deleted artists are left out.
 */
export function syncNpcArtistUniverse(): void {
  if (!Array.isArray(CHART_DATA.artists)) return;
  const edits = readNpcEdits();
  replaceArtistPool(settledPool(usualArtists(), edits));
  CHART_DATA.artists = alignedArtists(edits);
}

/**
 * Returns a function that turns an artist's first name into today's. Undefined if the player deleted the artist, or has
 * the same name themselves.
 */
export function namesToday(edits = readNpcEdits()): (original: string) => string | undefined {
  const here = new Set(
    CHART_DATA.artists.filter((artist) => artist && !isDeleted(artist, edits)).map(personOf),
  );
  const player = identityKey(state.name);
  return (original) => {
    const person = personOf({ name: original });
    if (edits.gone.has(person) && !here.has(person)) return undefined;
    const edit = edits.byPerson.get(person);
    const name = (!edit?.deleted && edit?.name) || original;
    return identityKey(name) === player ? undefined : name;
  };
}

/** The pool with the `joining` artists, after the player's changes. All names are unique. */
function settledPool(joining: readonly string[], edits: NpcEdits): PoolArtist[] {
  const nameToday = namesToday(edits);
  const creations = [...edits.byPerson].filter(([, { obj }]) => obj).map(([person]) => person);
  const settled = new Map<string, PoolArtist>();
  for (const original of [...creations, ...ARTIST_POOL.map((artist) => artist.original), ...joining]) {
    const name = nameToday(original);
    const key = identityKey(name);
    if (name && key && !settled.has(key)) settled.set(key, { original, name });
  }
  return [...settled.values()];
}

function alignedArtists(edits: NpcEdits): ChartArtist[] {
  const people = new Set<string>();
  const names = new Set<string>();
  const isNew = (name: string, person: string): boolean => {
    const key = identityKey(name);
    if (!key || names.has(key) || people.has(person)) return false;
    names.add(key);
    people.add(person);
    return true;
  };

  const aligned = CHART_DATA.artists.filter(
    (artist) =>
      artist && (artist.isPlayer || (!isDeleted(artist, edits) && isNew(artist.name, personOf(artist)))),
  );
  const idsToday = idsOnArtistChart();
  let ids: Set<unknown> | undefined;
  for (const [index, artist] of ARTIST_POOL.entries()) {
    const person = personOf({ name: artist.original });
    if (!isNew(artist.name, person)) continue;
    const creation = edits.byPerson.get(person)?.obj;
    if (creation) {
      aligned.push(created(person, creation));
      continue;
    }
    // The number may belong to an artist of an earlier pool, or be used on an old chart. Take the next free one.
    ids ??= new Set([...aligned, ...state.chartHistory.artists.flat()].map(({ id }) => id));
    let number = index;
    while (ids.has(`npc_pool_${number}`)) number += ARTIST_POOL.length;
    aligned.push({ ...newcomer(artist), id: idsToday.get(person) ?? `npc_pool_${number}` });
  }
  giveFaces(aligned.filter(({ isPlayer }) => !isPlayer));
  return aligned;
}

const NEWCOMER: Record<ReachTier, { fans: number; buzz: number }> = {
  superstar: { fans: 30_000_000, buzz: 1_200 },
  major: { fans: 3_000_000, buzz: 450 },
  mid: { fans: 250_000, buzz: 100 },
  indie: { fans: 25_000, buzz: 25 },
};

function newcomer(artist: PoolArtist): Omit<ChartArtist, 'id'> {
  const tier = npcReachTier(artist.name);
  const { fans, buzz } = NEWCOMER[tier];
  return {
    ...namesOf(artist),
    pic: '',
    isPlayer: false,
    tier,
    totalFans: fans,
    buzz: rosterAct(artist.name)?.buzz || buzz,
    weeklyStreams: Math.floor(fans * 0.45),
    chartScore: 0,
    peakRank: 101,
    weeksOnChart: 1,
    lastRank: null,
    rank: 101,
  };
}
