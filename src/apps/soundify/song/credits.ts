import { creditNames } from '../../../common/credits';
import { CHART_DATA } from '../../../core/chart-world';
import type { ChartSong } from '../../../core/record/chart';
import { isReleased } from '../../../core/record/is-it-out';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { projectWith } from '../../../music/catalog/find';
import type { Destination } from '../way';

/** A song of the player, or one of the industry, which knows little of how it was made. */
export type AnySong = Partial<Omit<Song, 'id' | 'coverArt'>> &
  Pick<ChartSong, 'id' | 'title' | 'artist' | 'coverArt' | 'streams' | 'weeklyStreams'> &
  Partial<Pick<ChartSong, 'cover'>>;

/** Who stands below the title. */
export function songArtistLine(song: AnySong): string {
  const { guestFeature, artist, collabArtist, isFeature, jointAlbum, collabs = [] } = song;
  const { name } = state;
  const guest = collabArtist?.name;
  if (guestFeature) return artist || guest || name;
  if (/ ft\. | & | x /.test(artist)) return artist;
  if (guest && isFeature) return `${name} ft. ${guest}`;
  if (guest && jointAlbum) return `${name} & ${guest}`;
  if (collabs.length > 0) return `${name} ft. ${collabs.map((collab) => collab.name).join(', ')}`;
  return artist || name;
}

/** Between the names of a joint credit. */
const JOINED = / (?:feat\.|ft\.|&|x) /;

/** The page of whoever leads on it. */
export function pageOfArtist(song: AnySong): Destination {
  if (isMine(song) && !song.guestFeature) return ['home', {}];
  const credit = song.collabArtist?.name || song.artist;
  const isOneAct = CHART_DATA.artists.some(({ name }) => name === credit);
  return ['artist', { name: isOneAct ? credit : credit.split(JOINED)[0]! }];
}

export const isMine = (song: AnySong): song is Song => state.songs.includes(song as Song);

/** The player's album that it is on, once that is out. */
export function albumOf(song: AnySong): { title: string; to: Destination } | null {
  const album = song.project ? projectWith(song.project) : undefined;
  return album && isReleased(album) ? { title: album.title, to: ['album', { id: album.id }] } : null;
}

export interface Credit {
  name: string;
  role: string;
  /** The page of an artist. */
  to?: Destination;
}

export interface CreditSection {
  title: string;
  credits: Credit[];
}

const isMe = (name: string): boolean => name === state.name;
const as =
  (role: string) =>
  (name: string): Credit => ({ name, role });

/** Whoever names nobody has written it themselves. */
const writersOf = ({ writerCredits }: AnySong): readonly string[] =>
  writerCredits?.length ? creditNames(writerCredits) : [state.name];

const producersOf = ({ producerCredits, producer }: AnySong): string[] =>
  creditNames(producerCredits?.length ? producerCredits : producer);

const mainArtistOf = ({ artist }: AnySong): string => artist || state.name;

/** The three that the page of a song names. */
export function firstCredits(song: AnySong): Credit[] {
  const writer = writersOf(song).find((name) => !isMe(name));
  return [
    { name: songArtistLine(song), role: 'Main Artist', to: pageOfArtist(song) },
    ...creditNames(song.composerCredits).slice(0, 1).map(as('Composer')),
    ...(writer ? [as('Songwriter')(writer)] : []),
  ];
}

/** Everybody who had a part in it. */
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

/** The head of the credits. */
export const artistsOf = (song: AnySong): string =>
  [mainArtistOf(song), ...(song.collabs ?? []).map(({ name }) => name)].join(' • ');
