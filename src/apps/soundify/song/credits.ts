import { creditNames, isGuestVerse, songArtists } from '../../../common/credits';
import { CHART_DATA } from '../../../core/chart-world';
import type { ChartSong } from '../../../core/record/chart';
import { isReleased } from '../../../core/record/is-it-out';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { projectWith } from '../../../music/catalog/find';
import type { Destination } from '../way';

/** A song of the player, or one by another artist, about which less is known. */
export type AnySong = Partial<Omit<Song, 'id' | 'coverArt'>> &
  Pick<ChartSong, 'id' | 'title' | 'artist' | 'coverArt' | 'streams' | 'weeklyStreams'> &
  Partial<Pick<ChartSong, 'cover'>>;

/** Separates the names of several artists in one credit. */
const JOINED = / (?:feat\.|ft\.|&|x) /;

/** The page of the song's main artist. */
export function pageOfArtist(song: AnySong): Destination {
  if (isMine(song) && !isGuestVerse(song)) return ['home', {}];
  const credit = song.collabArtist?.name || song.artist;
  const isOneAct = CHART_DATA.artists.some(({ name }) => name === credit);
  return ['artist', { name: isOneAct ? credit : credit.split(JOINED)[0]! }];
}

export const isMine = (song: AnySong): song is Song => state.songs.includes(song as Song);

/** The player's album that contains the song. Null until it is released. */
export function albumOf(song: AnySong): { title: string; to: Destination } | null {
  const album = song.project ? projectWith(song.project) : undefined;
  return album && isReleased(album) ? { title: album.title, to: ['album', { id: album.id }] } : null;
}

export interface Credit {
  name: string;
  role: string;
  /** Only for artists with a page. */
  to?: Destination;
}

interface CreditSection {
  title: string;
  credits: Credit[];
}

const isMe = (name: string): boolean => name === state.name;
const as =
  (role: string) =>
  (name: string): Credit => ({ name, role });

/** If no writers are entered, the player wrote the song. */
const writersOf = ({ writerCredits }: AnySong): readonly string[] =>
  writerCredits?.length ? creditNames(writerCredits) : [state.name];

const producersOf = ({ producerCredits, producer }: AnySong): string[] =>
  creditNames(producerCredits?.length ? producerCredits : producer);

const mainArtistOf = ({ artist }: AnySong): string => artist || state.name;

/** The three credits on the page of a song. */
export function firstCredits(song: AnySong): Credit[] {
  const writer = writersOf(song).find((name) => !isMe(name));
  return [
    { name: songArtists(song), role: 'Main Artist', to: pageOfArtist(song) },
    ...creditNames(song.composerCredits).slice(0, 1).map(as('Composer')),
    ...(writer ? [as('Songwriter')(writer)] : []),
  ];
}

/** Everybody who worked on the song. */
export function allCredits(song: AnySong): CreditSection[] {
  const writers = writersOf(song);
  const sections = [
    {
      title: 'Artist',
      credits: [
        { name: mainArtistOf(song), role: 'Main Artist', to: pageOfArtist(song) },
        ...(song.collabs ?? []).map(({ name }) => ({
          name,
          role: 'Featured Artist',
          to: ['artist', { name }] as Destination,
        })),
      ],
    },
    {
      title: 'Composition & Lyrics',
      credits: [
        ...(writers.some(isMe) ? [as('Songwriter')(mainArtistOf(song))] : []),
        ...writers.filter((name) => !isMe(name)).map(as('Songwriter')),
        ...creditNames(song.composerCredits).map(as('Composer')),
      ],
    },
    {
      title: 'Production & Engineering',
      credits: [
        ...producersOf(song).map(as('Studio Producer')),
        ...creditNames(song.mixerCredits).map(as('Mixing Engineer')),
      ],
    },
  ];
  return sections.filter(({ credits }) => credits.length > 0);
}

/** The artists at the top of the credits. */
export const artistsOf = (song: AnySong): string =>
  [mainArtistOf(song), ...(song.collabs ?? []).map(({ name }) => name)].join(' • ');
