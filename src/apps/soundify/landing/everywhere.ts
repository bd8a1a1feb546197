/*
 * Searches artists, songs and albums beyond the shelves of the landing page. One large collection
 * of cards is built from the player's record, the charts and the generated discographies, with the
 * best known first. Each search then filters it, moves titles that begin with the query to the
 * front and cuts the result. Because of that cut, the order in which the collection is put
 * together decides what is seen.
 */
import { CHART_DATA } from '../../../core/chart-world';
import { isReleased } from '../../../core/record/is-it-out';
import { state } from '../../../core/state';
import { untilChange } from '../../../shell/until-change';
import { generateNPCDiscography, type NpcRelease } from '../../../world/artists/discography';
import { stockFace } from '../../../world/artists/faces';
import { FAKE_ARTISTS } from '../../../world/artists/pool';
import { CHART_KEYS } from '../charts/charts.data';
import { chartRows } from '../charts/rows';
import { getSoundifyProfilePic } from '../profile-picture';
import { byPlays, industryTracks, myTracks, pageOf, type Track } from '../tracks';
import { type Card, isFound } from './card';
import type { Shelf } from './shelves';
import { albumCover } from './upcoming';

/** A search for one letter finds thousands. */
const MOST = 20;

/**
 * The artists, songs and albums that Soundify shows on any of its pages and that match the search. Works without a page of
 * their own lead to their artist.
 */
export function foundEverywhere(query: string): Shelf[] {
  // Faces are filled in after the cut, so at most twenty artists need one per search. Groups
  // without a match are left out altogether.
  const { artists, songs, albums } = everything();
  return [
    { title: 'Artists', cards: found(artists, query).map(withFace) },
    { title: 'Songs', cards: found(songs, query) },
    { title: 'Albums', cards: found(albums, query) },
  ].filter(({ cards }) => cards.length > 0);
}

/** Titles that begin with what was typed come first. */
function found(cards: readonly Card[], query: string): Card[] {
  const wanted = query.trim().toLowerCase();
  // Both groups keep the order of the collection: for "lo", "Love" comes before "Hello", even if
  // "Hello" is better known. The cut comes last, so a title that begins with the query isn't lost
  // for standing far down.
  const matching = cards.filter((card) => isFound(card, query));
  const begins = ({ title }: Card) => title.toLowerCase().startsWith(wanted);
  return [...matching.filter(begins), ...matching.filter((card) => !begins(card))].slice(0, MOST);
}

/**
 * Covers null and empty pictures as well as missing ones.
 */
const withFace = (card: Card): Card => ({ ...card, cover: card.cover || stockFace(card.title) });

/** The best known first: the player's own, then what is on the charts, then everything older. */
const everything = untilChange(() => {
  // Serves twice: as the lookup for pictures, and through its keys as the first names in the list
  // of artists.
  const faces = new Map(CHART_DATA.artists.map(({ name, pic }) => [name, pic]));
  // A song on several charts appears here several times. The set of names and eachOnce reduce that
  // to one.
  const charts = CHART_KEYS.flatMap((key) => chartRows('song', key));
  // Some artists are only known at home.
  const local = charts.map(({ artist }) => artist);
  // A set keeps the place of the first mention, so chart artists stay ahead of the pool and of
  // those known only locally. The player is taken out, having a card of their own that leads home.
  const others = [...new Set([...faces.keys(), ...FAKE_ARTISTS, ...local])].filter(
    (name) => name !== state.name,
  );
  // Generated once for each artist and used for both songs and albums below.
  const older = others.map((name) => [name, generateNPCDiscography(name)] as const);
  const myAlbums = state.projects.filter(isReleased).map((album): Card => {
    return {
      title: album.title,
      line: state.name,
      cover: albumCover(album),
      to: ['album', { id: album.id }],
    };
  });
  return {
    artists: [
      { title: state.name, line: 'Artist', cover: getSoundifyProfilePic(), isArtist: true, to: ['home', {}] },
      ...others.map((name): Card => {
        return {
          title: name,
          line: 'Artist',
          cover: faces.get(name),
          isArtist: true,
          to: ['artist', { name }],
        };
      }),
    ] satisfies Card[],
    songs: eachOnce([
      ...myTracks().sort(byPlays).map(trackCard),
      ...industryTracks().sort(byPlays).map(trackCard),
      ...charts.map(rowCard),
      ...older.flatMap(([name, { singles }]) => singles.map((single) => releaseCard(single, name))),
    ]),
    albums: eachOnce([
      ...myAlbums,
      ...chartRows('album', 'global').map(rowCard),
      ...older.flatMap(([name, { albums }]) => albums.map((album) => releaseCard(album, name))),
    ]),
  };
});

const trackCard = (track: Track): Card => ({
  title: track.title,
  line: track.artist,
  cover: track.cover,
  to: pageOf(track),
});

const rowCard = ({ title, artist, cover, to }: ReturnType<typeof chartRows>[number]): Card => ({
  title,
  line: artist,
  cover,
  to,
});

/**
 * These releases have no page of their own, so the card opens the artist's.
 */
const releaseCard = ({ title, cover }: NpcRelease, name: string): Card => ({
  title,
  line: name,
  cover,
  to: ['artist', { name }],
});

/**
 * Keeps the first card for each title and artist. The lists above therefore begin with the
 * player's own works: their cards, which lead to the work itself, win over a later one with the
 * same text.
 */
const eachOnce = (cards: readonly Card[]): Card[] => {
  const first = new Map<string, Card>();
  for (const card of cards) {
    // The line break keeps the two parts apart, so that "A B" by "C" and "A" by "B C" don't get
    // the same key.
    const key = `${card.title}\n${card.line}`;
    if (!first.has(key)) first.set(key, card);
  }
  return [...first.values()];
};
