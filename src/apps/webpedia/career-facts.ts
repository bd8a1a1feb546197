import { count, sumOf } from '../../core/numbers';
import { bestPlaceOf } from '../../core/record/chart-run';
import { isReleased } from '../../core/record/is-it-out';
import type { Project } from '../../core/record/project';
import type { Song } from '../../core/record/song';
import { releasedSongs } from '../../core/released-songs';
import { state } from '../../core/state';
import { COUNTRY_DATA } from '../../data/countries';
import { projectAllTracks, type TrackRow } from '../../music/catalog/tracks';

/** The encyclopedia writes about artists who have at least this many fans. */
const FANS_FOR_AN_ARTICLE = 100_000;

export const hasArticle = (): boolean => state.fans >= FANS_FOR_AN_ARTICLE;

const TOP_TEN = 10;

export interface KnownSong {
  song: Song;
  /** The best place on the Hot 100, or null if it never charted. */
  peak: number | null;
}

/** Everything that the article counts. It is worked out once for the whole page. */
export function careerFacts() {
  const songs = releasedSongs();
  const peaks = songs.map((song) => bestPlaceOf(song));
  const known: KnownSong[] = songs
    .map((song, place) => ({ song, peak: peaks[place]! }))
    .sort((one, other) => count(other.song.streams) - count(one.song.streams));
  return {
    /** The most streamed first. */
    songs: known,
    projects: state.projects.filter(isReleased),
    streams: sumOf(songs, ({ streams }) => count(streams)),
    earnings: sumOf(songs, ({ earnings }) => count(earnings)),
    charted: peaks.filter((peak) => peak !== null).length,
    topTen: peaks.filter((peak) => peak !== null && peak <= TOP_TEN).length,
    numberOnes: peaks.filter((peak) => peak === 1).length,
  };
}

export type CareerFacts = ReturnType<typeof careerFacts>;

/**
 * The tracks that came out with the album itself. What a deluxe edition takes over has its place in the article about the
 * original.
 */
export const tracksOf = (project: Project): TrackRow[] => projectAllTracks(project).filter(isReleased);

export function homeName(): string {
  const { country } = state;
  return (
    (country && Object.hasOwn(COUNTRY_DATA, country) && COUNTRY_DATA[country]?.name) || country || 'Unknown'
  );
}
