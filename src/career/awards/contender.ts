import { AWARD_WEEKS_PER_YEAR } from '../../core/award-year';
import { formatCompact } from '../../core/format';
import { finder, sameId } from '../../core/ids';
import { within } from '../../core/numbers';
import { getPlayerPlatformAvatar, getPlayerPlatformName } from '../../core/player-profile';
import type { MusicVideo } from '../../core/record/catalogue';
import { bestPlaceOf } from '../../core/record/chart-run';
import { isReleased } from '../../core/record/is-it-out';
import type { Project } from '../../core/record/project';
import { releaseWeekOf } from '../../core/record/release';
import type { Song } from '../../core/record/song';
import type { AwardedWork, Nomination } from '../../core/record/stage';
import { releasedSongs } from '../../core/released-songs';
import { state } from '../../core/state';
import { namesGuests } from '../../music/catalog/guest-lists';
import { streamsOf } from '../../music/catalog/song-totals';
import { ownSongsOf } from '../../music/catalog/tracks';
import { cvtGameReleaseYear } from '../../music/release/release-date';
import { ownSongsByAlbum } from '../../sim/model/album-songs';

/** Something that can be entered for an award: a work, or the artist. */
export interface Contender {
  type: AwardedWork;
  id: number | string;
  title: string;
  img: string | null;
  /** From 0 to 100. */
  quality: number;
  /** The rating of the work itself. A video can be without one. */
  rating?: number;
  /** All streams or views so far. */
  reach: number;
  /** The best place ever on its chart, if it has one. */
  peak?: number | null;
  /** The genres that categories can ask for. */
  genres: readonly string[];
  hasGuests: boolean;
  /** The kind of work and its success, as text. */
  line: string;
}

/** The quality of works without a rating. */
const UNJUDGED = 50;
const UNJUDGED_VIDEO = 60;

const qualityOf = ({ quality }: { quality?: number }): number => quality || UNJUDGED;

const meanQuality = (songs: readonly Song[]): number =>
  songs.reduce((sum, song) => sum + qualityOf(song), 0) / songs.length;

/**
 * A season accepts works from this year. Those from last year are also accepted until they are a year old, so some drop
 * out during the season.
 */
function _awardEligibleRelease(work: Song | Project | MusicVideo, year: number): boolean {
  const released = cvtGameReleaseYear(work);
  if (released !== year - 1) return released === year;
  const week = releaseWeekOf(work);
  return !week || state.week - week <= AWARD_WEEKS_PER_YEAR;
}

/** The works that a season accepts. */
export function worksOf(year: number): { songs: Song[]; projects: Project[]; videos: MusicVideo[] } {
  const isOfSeason = (work: Song | Project | MusicVideo) => _awardEligibleRelease(work, year);
  return {
    songs: releasedSongs().filter(isOfSeason),
    projects: state.projects.filter((album) => isReleased(album) && isOfSeason(album)),
    videos: state.videos.filter(isOfSeason),
  };
}

/** Everything that can be entered in a season. The artist comes last. */
export function contendersOf(year: number): Contender[] {
  const songOf = filmedSongs();
  const works = worksOf(year);
  const { songs, projects, videos } = works;
  const tracks = ownSongsByAlbum();
  const artist = _artistAwardEntry(year, works);
  return [
    ...songs.map(ofSong),
    ...projects.map((album) => ofProject(album, tracks.get(String(album.id)) ?? [])),
    ...videos.map((video) => ofVideo(video, songOf(video))),
    ...(artist ? [artist] : []),
  ];
}

/** The current state of an entered work. Null if it was deleted. */
export function _awardFindSubmittedWork({ workType, workId, year }: Nomination): Contender | null {
  if (workType === 'artist') return _artistAwardEntry(year);
  const isIt = ({ id }: { id: number }) => sameId(id, workId);
  if (workType === 'project')
    return orNull(state.projects.find(isIt), (album) => ofProject(album, ownSongsOf(album)));
  if (workType === 'video')
    return orNull(state.videos.find(isIt), (video) => ofVideo(video, filmedSong(video)));
  return orNull(state.songs.find(isIt), ofSong);
}

const orNull = <Work>(work: Work | undefined, read: (work: Work) => Contender): Contender | null =>
  work ? read(work) : null;

const genreOr = (genre: string | undefined): string => genre || state.genre || '';

function ofSong(song: Song): Contender {
  const { id, title, coverArt, streams, genre, releaseDate, collabArtist } = song;
  const quality = within(0, qualityOf(song), 100);
  const released = releaseDate ? `Released ${releaseDate}` : 'Released before';
  return {
    type: 'song',
    id,
    title,
    img: coverArt,
    quality,
    rating: song.quality,
    reach: streams,
    peak: bestPlaceOf(song),
    genres: [genreOr(genre)],
    hasGuests: Boolean(collabArtist) || namesGuests(song),
    line: `${formatCompact(streams)} streams · ${Math.round(quality)}% quality · ${genre || '?'} · ${released}`,
  };
}

function ofProject(album: Project, tracks: readonly Song[]): Contender {
  const { id, title, coverArt, genre, type, status } = album;
  const genresOfTracks = tracks.flatMap((track) => track.genre || []);
  const quality = tracks.length > 0 ? Math.round(meanQuality(tracks)) : within(0, qualityOf(album), 100);
  return {
    type: 'project',
    id,
    title,
    img: coverArt,
    quality,
    rating: quality,
    reach: streamsOf(tracks.filter(isReleased)),
    peak: bestPlaceOf(album, 200),
    genres: [genreOr(genre || genresOfTracks[0]), ...genresOfTracks],
    hasGuests: false,
    line: `${type} · ${status}`,
  };
}

function ofVideo(video: MusicVideo, song: Song | undefined): Contender {
  const { id, title, cover, views } = video;
  const filmed = video.quality || song?.quality || UNJUDGED_VIDEO;
  const watched = Math.min(10, 1.35 * Math.log10(Math.max(1, views)));
  return {
    type: 'video',
    id,
    title,
    img: cover ?? null,
    quality: Math.min(100, Math.round(0.9 * filmed + watched)),
    rating: video.quality,
    reach: views,
    genres: [videoGenre(video, song)],
    hasGuests: false,
    line: `${formatCompact(views)} views`,
  };
}

const filmedSong = ({ songId }: MusicVideo): Song | undefined =>
  state.songs.find(({ id }) => sameId(id, songId));

/** Finds the songs of many videos. Going through all songs for each of them would take long. */
export function filmedSongs(): typeof filmedSong {
  const songWith = finder(state.songs);
  return ({ songId }) => songWith(songId);
}

/** A video has the genre of its song. */
export function videoGenre(video: MusicVideo, song: Song | undefined): string {
  const album = () => state.projects.find(({ id }) => sameId(id, video.projectId));
  return genreOr(video.genre || song?.genre || album()?.genre);
}

/** The artist as an entry, judged by their works of the season. Null without any release. */
export function _artistAwardEntry(
  year: number,
  { songs, projects, videos } = worksOf(year),
): Contender | null {
  if (songs.length + projects.length + videos.length === 0) return null;
  const streams = streamsOf(songs);
  const charted = songs.reduce((sum, song) => sum + 101 - (bestPlaceOf(song) ?? 101), 0);
  const quality =
    0.62 * (songs.length > 0 ? meanQuality(songs) : UNJUDGED) +
    Math.min(24, 3 * Math.log10(streams + 1)) +
    Math.min(14, (0.14 * charted) / Math.max(1, songs.length));
  return {
    type: 'artist',
    id: `artist_${year}`,
    title: getPlayerPlatformName(),
    img: getPlayerPlatformAvatar(),
    quality: Math.min(100, Math.round(quality)),
    reach: streamsOf(releasedSongs()),
    genres: [state.genre],
    hasGuests: false,
    line: `${songs.length} eligible ${songs.length === 1 ? 'song' : 'songs'} · ${formatCompact(streams)} streams`,
  };
}

const NEW_FOR_WEEKS = 2 * AWARD_WEEKS_PER_YEAR;

/** True if the artist's first song is less than two years old. */
export function _awardIsNewArtist(year: number): boolean {
  const songs = releasedSongs();
  if (songs.length === 0) return false;
  const weeks = songs.map(releaseWeekOf).filter((week) => week > 0);
  if (weeks.length > 0) return state.week - Math.min(...weeks) < NEW_FOR_WEEKS;
  return Math.min(...songs.map(cvtGameReleaseYear)) >= year - 1;
}
