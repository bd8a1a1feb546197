import { albumCredit } from '../../../common/credits';
import { formatCompact, formatMoney } from '../../../core/format';
import { isReleased } from '../../../core/record/is-it-out';
import type { Project } from '../../../core/record/project';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { countedTracks, whatElseCounts } from '../../../music/catalog/counted-tracks';
import { releaseLabelOf } from '../../../music/catalog/release-label';
import { albumLength } from '../../../music/catalog/song-length';
import { earningsOf, streamsOf } from '../../../music/catalog/song-totals';
import { playingOrder, songsToPlay } from '../../../music/catalog/tracks';
import { cvtGameReleaseYear } from '../../../music/release/release-date';

import { playsOf } from '../plays';

export interface AlbumTrack {
  title: string;
  artist: string;
  genres: readonly string[];
  /** Plays on Soundify. */
  streams: number;
  isExplicit: boolean;
  /** Null for tracks by other artists of the label, which have no page. */
  song: Song | null;
}

const MOST_OTHERS = 5;

export function albumTracks(album: Project): AlbumTrack[] {
  const credit = albumCredit(album);
  return playingOrder(album).map(({ title, artist, streams, explicit, song }) => ({
    title,
    artist: artist || credit,
    genres: song ? genresOf(song, album) : [album.genre || state.genre].filter(Boolean),
    streams: playsOf(song ?? { streams }),
    isExplicit: explicit,
    song,
  }));
}

function genresOf({ genres, genre }: Song, album: Project): string[] {
  const own = genres.filter(Boolean).slice(0, 3);
  return own.length > 0 ? own : [genre || album.genre || state.genre].filter(Boolean);
}

const yearOf = (album: Project): string => String(cvtGameReleaseYear(album));

export const dateOf = (album: Project): string => album.releaseDate || yearOf(album);

/** The facts below the last track. The totals are those of the album's reports, not only the plays on Soundify. */
export function albumFooter(album: Project) {
  const songs = songsToPlay(album);
  const tracks = [...songs, ...album.labelTracks.map(() => ({}))];
  const counted = countedTracks(album);
  const [streams, earned] = [formatCompact(streamsOf(counted)), formatMoney(earningsOf(counted))];
  return {
    length: `${tracks.length} ${tracks.length === 1 ? 'song' : 'songs'} • ${albumLength(tracks)}`,
    rights: `℗ ${yearOf(album)} ${releaseLabelOf(album)}`,
    totals: sentence`${streams} streams on all services • ${earned} earned`,
    note: whatElseCounts(counted),
  };
}

export const otherAlbums = ({ id }: Project): Project[] =>
  state.projects.filter((album) => isReleased(album) && album.id !== id).slice(0, MOST_OTHERS);

export const aboutAlbum = (album: Project): string => {
  const { description, bio } = album as { description?: string; bio?: string };
  return album.albumMeta.description || description || bio || '';
};
