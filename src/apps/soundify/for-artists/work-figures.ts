/*
 * Works out how the player's songs and albums do on Soundify. Song figures are added up by sumUp,
 * which serves both the list of albums and the page of a single one, so the same rules for genre,
 * year and peak hold in both. The two differ in which tracks they hand to it. Nothing here writes
 * to the state.
 */
import { sumOf } from '../../../core/numbers';
import { bestPlaceOf, type Charted } from '../../../core/record/chart-run';
import { isReleased } from '../../../core/record/is-it-out';
import type { Project } from '../../../core/record/project';
import type { Song } from '../../../core/record/song';
import { releasedSongs } from '../../../core/released-songs';
import { state } from '../../../core/state';
import { ownSongsOf, projectAllTracks, quickSongsOf } from '../../../music/catalog/tracks';
import { shownAlbums } from '../artist/releases';
import { percentOf, playsOf, weeklyPlaysOf } from '../plays';

/** The rank of a song among all released songs, including hidden ones. */
export function standingOf(song: Song): { rank: number; of: number; share: number } {
  // The rank goes by streams and the share by playsOf. The song is found by identity, so it must
  // be the very object that releasedSongs returns; a copy would get rank 0. Songs with equal
  // streams keep their order from that list.
  const released = releasedSongs();
  const ranked = released.toSorted((one, other) => other.streams - one.streams);
  return {
    rank: ranked.indexOf(song) + 1,
    of: ranked.length,
    share: percentOf(playsOf(song), sumOf(released, playsOf)),
  };
}

/**
 * What a track needs to be counted. Besides whole songs this admits the rows of an album that have
 * no song behind them.
 */
type Counted = Pick<Song, 'streams' | 'weeklyStreams' | 'earnings' | 'genre' | 'title'> &
  Partial<Pick<Song, 'platStreams'>> &
  Charted;

export interface AlbumFigures {
  tracks: number;
  plays: number;
  weekly: number;
  earnings: number;
  genre: string;
  year: string;
  /** The best rank on the Hot 100 of any song on the album. */
  peak: number | null;
}

/**
 * Adds up the given tracks and fills gaps from the album or the player. The genre falls back from
 * the album to its first track, then to the player's own. The year is the first run of four digits
 * in the release date; a date without one gives the year of the game's current date, and no date
 * gives a dash.
 */
function sumUp(album: Project, tracks: readonly Counted[]): AlbumFigures {
  // A track without a place adds nothing: places of 40, none and 12 leave 40 and 12, so the peak
  // is 12. An empty list must become null below, because Math.min without arguments is Infinity.
  const peaks = tracks.flatMap((track) => bestPlaceOf(track) ?? []);
  return {
    tracks: tracks.length,
    plays: sumOf(tracks, playsOf),
    weekly: sumOf(tracks, weeklyPlaysOf),
    earnings: Math.floor(sumOf(tracks, ({ earnings }) => earnings || 0)),
    genre: album.genre || tracks[0]?.genre || state.genre || '—',
    year: album.releaseDate
      ? (/\d{4}/.exec(album.releaseDate)?.[0] ?? String(state.date.getFullYear()))
      : '—',
    peak: peaks.length > 0 ? Math.min(...peaks) : null,
  };
}

const releasedOn = (songs: readonly Song[]): Song[] => songs.filter(isReleased);

/** All albums with the figures of their own songs. What a compilation only lists is counted on the album's own page. */
export function albumList(): { albums: { album: Project; figures: AlbumFigures }[]; shownPlays: number } {
  const songsOf = quickSongsOf();
  const shown = new Set(shownAlbums());
  const albums = state.projects
    .filter(isReleased)
    .map((album) => ({ album, figures: sumUp(album, releasedOn(songsOf(album))) }));
  // Albums that aren't shown stay in the returned list, but their plays are left out of
  // shownPlays.
  const visible = albums.filter(({ album }) => shown.has(album));
  return { albums, shownPlays: sumOf(visible, ({ figures }) => figures.plays) };
}

export function albumInDetail(album: Project) {
  // A row that is linked to a song is replaced by that song; any other row is counted by its own
  // numbers.
  const counted = projectAllTracks(album, releasedOn(ownSongsOf(album))).map((row) => row.song ?? row);
  const figures = sumUp(album, counted);
  // Bars are measured against the strongest track: 200 and 50 plays give 1 and 0.25. The 1
  // prevents a division by zero when nothing has been played.
  const most = Math.max(1, ...counted.map(playsOf));
  // On equal streams the earlier track stays on top. An album without tracks ends with null, which
  // is shown as a dash.
  const top = counted.reduce<Counted | null>(
    (best, track) => (best && best.streams >= track.streams ? best : track),
    null,
  );
  return {
    ...figures,
    average: counted.length > 0 ? Math.floor(figures.plays / counted.length) : null,
    topTrack: top?.title ?? '—',
    trackList: counted.map((track) => ({
      title: track.title,
      cover: track.coverArt,
      genre: track.genre || figures.genre,
      weekly: weeklyPlaysOf(track),
      plays: playsOf(track),
      share: playsOf(track) / most,
    })),
  };
}
