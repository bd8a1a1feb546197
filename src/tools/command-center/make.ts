import { whole } from '../../core/chance';
import { nextIds } from '../../core/ids';
import { titleCover } from '../../core/letter-picture';
import { makeProject, type Project } from '../../core/record/project';
import { makeSong, type Song } from '../../core/record/song';
import { state } from '../../core/state';
import { onSongRecorded } from '../../music/release/moments';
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

/** Records the songs, and puts them into the career in the order of their titles. */
export function recordSongs(order: Order): Song[] {
  const { titles, genre, low, high, promotion, credits, isHired, batch } = order;
  const theme = state.mogulEra?.mood || 'Ambition';
  const ids = nextIds(titles.length);
  const songs = titles.map((title, place) => {
    const quality = whole(low, high);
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
      coverArt: titleCover(title),
      masterStyle: 'Mogul Master',
      durationSeconds: whole(140, 230),
      // Their fee was paid for the whole order.
      collabs: credits.collab.map((name) => ({ name, price: 0, mogul: true })),
      ...creditsFor(credits, isHired),
      ...promotion.song(quality),
      mogulCreated: true,
      mogulBatchId: batch,
      createdWeek: state.week,
    });
  });
  state.songs.unshift(...songs);
  for (const song of songs) onSongRecorded.run(song);
  return songs;
}

interface AlbumOrder {
  title: string;
  type: string;
  genre: string;
  promotion: Package;
  batch?: string;
}

/** Makes an album of these songs, in this order. It is ready to come out. */
export function makeAlbum(tracks: readonly Song[], order: AlbumOrder): Project {
  const { title, type, genre, promotion, batch } = order;
  const coverArt = titleCover(title);
  const sumOf = (figure: (song: Song) => number) => tracks.reduce((sum, song) => sum + figure(song), 0);
  const album = makeProject({
    title,
    type,
    genre,
    coverArt,
    isCompilation: onlyLists({ type }),
    // A label wants to hear it before it is ready.
    albumStatus: state.label.signed ? 'Recorded' : 'Ready',
    songs: tracks.map(({ id }) => id),
    averageQuality: Math.round(sumOf(({ quality }) => quality) / tracks.length),
    promoHype: promotion.albumHype,
    albumSocialDemand: sumOf(({ preReleaseDemand }) => preReleaseDemand),
    mogulCreated: true,
    mogulBatchId: batch,
    createdWeek: state.week,
  });
  for (const [place, song] of tracks.entries()) {
    Object.assign(song, { project: album.id, trackNumber: place + 1, coverArt });
  }
  state.projects.unshift(album);
  return album;
}
