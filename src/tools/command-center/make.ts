import { uniform, whole } from '../../core/chance';
import { nextIds } from '../../core/ids';
import { sumOf } from '../../core/numbers';
import { makeProject, type Project } from '../../core/record/project';
import { makeSong, type Song } from '../../core/record/song';
import { state } from '../../core/state';
import { chartCover } from '../../data/pictures';
import { onlyLists } from '../../sim/model/album-songs';
import { type CreditChoices, creditsFor } from './credits';
import type { Package } from './promotion';

/** What all songs of one order have in common. */
interface Order {
  titles: readonly string[];
  genre: string;
  /** The quality lies between these. */
  low: number;
  high: number;
  promotion: Package;
  credits: CreditChoices;
  /** Everybody on the songs is hired. */
  isHired?: boolean;
  batch?: string;
}

/** The songs take these covers in turn. */
const COVERS = 37;

/** Records the songs, and puts them into the career in the order of their titles. */
export function recordSongs(order: Order): Song[] {
  const { titles, genre, low, high, promotion, credits, isHired, batch } = order;
  const theme = state.mogulEra?.mood || 'Ambition';
  const ids = nextIds(titles.length);
  const songs = titles.map((title, place) => {
    const quality = Math.round(uniform(low, high));
    return makeSong({
      id: ids[place]!,
      title,
      quality,
      genre,
      theme,
      themes: [theme],
      explicit: false,
      artist: state.name,
      playerOwned: true,
      coverArt: chartCover((place % COVERS) + 1),
      masterStyle: 'Mogul Master',
      durationSeconds: whole(140, 230),
      collabs: guestsOf(credits),
      ...creditsFor(credits, isHired),
      ...promotion.song(quality),
      mogulCreated: true,
      mogulBatchId: batch,
      createdWeek: state.week,
    });
  });
  state.songs.unshift(...songs);
  return songs;
}

const guestsOf = ({ collab }: CreditChoices) => collab.map((name) => ({ name, price: 0, mogul: true }));

interface AlbumOrder {
  title: string;
  type: string;
  genre: string;
  promotion: Package;
  /** Puts the names of the crew on the album, too. */
  credits?: CreditChoices;
  batch?: string;
}

/** Makes an album of these songs, in this order. It is ready to come out, with the cover of its first track. */
export function makeAlbum(tracks: readonly Song[], order: AlbumOrder): Project {
  const { title, type, genre, promotion, credits, batch } = order;
  const album = makeProject({
    title,
    type,
    genre,
    coverArt: tracks[0]?.coverArt ?? '',
    isCompilation: onlyLists({ type }),
    albumStatus: 'Ready',
    songs: tracks.map(({ id }) => id),
    averageQuality: Math.round(sumOf(tracks, ({ quality }) => quality) / tracks.length),
    promoHype: promotion.albumHype,
    albumSocialDemand: sumOf(tracks, ({ preReleaseDemand }) => preReleaseDemand),
    mogulCreated: true,
    mogulBatchId: batch,
    createdWeek: state.week,
    ...(credits && creditsOfAlbum(tracks, credits)),
  });
  for (const [place, song] of tracks.entries()) {
    song.project = album.id;
    song.trackNumber = place + 1;
    // Songs that were ordered in words keep their own covers.
    if (batch) song.coverArt = album.coverArt;
  }
  state.projects.unshift(album);
  return album;
}

/** Everybody who worked on one of the tracks. */
function creditsOfAlbum(tracks: readonly Song[], credits: CreditChoices): Partial<Project> {
  const all = (names: (song: Song) => readonly string[]) => [...new Set(tracks.flatMap(names))];
  return {
    producerCredits: all(({ producerCredits }) => producerCredits),
    writerCredits: all(({ writerCredits }) => writerCredits),
    composerCredits: all(({ composerCredits }) => composerCredits),
    mixerCredits: all(({ mixerCredits }) => mixerCredits),
    collaborators: [...credits.collab],
    featureArtists: [...credits.collab],
    collabs: guestsOf(credits),
  };
}
