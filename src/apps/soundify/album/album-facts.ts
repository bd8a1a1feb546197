/*
 * Works out what an album's page shows: its tracks, date, text and footer, and other albums to
 * open. Nothing is kept between calls; the album and the career in `state` are read each time. The
 * track list and the footer count differently: a row shows a song's plays on Soundify, while the
 * footer adds up the songs' total streams, so the rows needn't add up to the total.
 */
import { counted } from '../../../common/counted';
import { albumCredit } from '../../../common/credits';
import { formatCompact, formatMoney } from '../../../core/format';
import { sumOf } from '../../../core/numbers';
import { isReleased } from '../../../core/record/is-it-out';
import type { Project } from '../../../core/record/project';
import type { Song } from '../../../core/record/song';
import { isCountedByService } from '../../../core/record/streams';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { releaseLabelOf } from '../../../music/catalog/release-label';
import { playingOrder, songsToPlay } from '../../../music/catalog/tracks';
import { cvtGameReleaseYear } from '../../../music/release/release-date';
import { playsOf } from '../plays';

interface AlbumTrack {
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
  // A track with a song takes artist, genres and plays from it; one without keeps its own artist
  // and streams and gets the album's genre. A missing artist falls back on the album's credit.
  return playingOrder(album).map(({ title, artist, streams, explicit, song }) => ({
    title,
    artist: (song ? song.artist : artist) || credit,
    genres: song ? genresOf(song, album) : [album.genre || state.genre].filter(Boolean),
    streams: song ? heardOf(song) : streams,
    isExplicit: explicit,
    song,
  }));
}

/** A song that was counted on other services only has no plays here. */
const heardOf = (song: Song): number =>
  isCountedByService(song.platStreams) ? song.platStreams.spotify : playsOf(song);

function genresOf({ genres, genre }: Song, album: Project): string[] {
  // Empty genres are dropped before the cut to three, so '', Pop, Rap, Soul, Rock gives Pop, Rap,
  // Soul.
  const own = genres.filter(Boolean).slice(0, 3);
  // Otherwise a single genre stands in: the song's, the album's or the player's, whichever is
  // filled first. If none is, the filter gives an empty list, which spares the page a stray
  // separator.
  return own.length > 0 ? own : [genre || album.genre || state.genre].filter(Boolean);
}

const yearOf = (album: Project): string => String(cvtGameReleaseYear(album));

export const dateOf = (album: Project): string => album.releaseDate || yearOf(album);

/**
 * A flat length for each track; the songs' own durations aren't used.
 */
const MINUTES_A_TRACK = 3;

/** The facts below the last track. Tracks of the label's other artists are listed, but their streams aren't the album's. */
export function albumFooter(album: Project) {
  const songs = songsToPlay(album);
  const tracks = songs.length + album.labelTracks.length;
  // One song without a number would turn the whole sum into NaN, hence the 0 here and for the
  // earnings.
  const streams = formatCompact(sumOf(songs, (song) => song.streams || 0));
  const earned = formatMoney(sumOf(songs, (song) => song.earnings || 0));
  return {
    length: `${counted(tracks, 'song')} • ${MINUTES_A_TRACK * tracks} min`,
    rights: `℗ ${yearOf(album)} ${releaseLabelOf(album)}`,
    totals: sentence`${streams} streams • ${earned} earned`,
  };
}

/**
 * The cut comes after the filter, so this album and unreleased ones don't use up any of the five
 * places.
 */
export const otherAlbums = ({ id }: Project): Project[] =>
  state.projects.filter((album) => isReleased(album) && album.id !== id).slice(0, MOST_OTHERS);

export const aboutAlbum = (album: Project): string => {
  // The type Project doesn't declare these two fields, so the cast is needed to read them. The
  // album's own meta text goes first, and an empty result tells the page to leave the section out.
  const { description, bio } = album as { description?: string; bio?: string };
  return album.albumMeta.description || description || bio || '';
};
