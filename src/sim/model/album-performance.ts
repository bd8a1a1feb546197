import { isReleased } from '../../core/record/is-it-out';
import type { Project } from '../../core/record/project';
import { releaseWeekOf } from '../../core/record/release';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { type PerformanceTier, UNRELEASED } from './performance-tiers.data';
import { performanceBadges, songPerformanceAtStreams } from './song-performance';

export interface AlbumPerformance extends PerformanceTier {
  secondary: string[];
  streams: number;
  weeklyStreams: number;
}

/** A song of the album, or a track by another artist of the label. */
export type AlbumTrack = Pick<Song, 'streams' | 'weeklyStreams' | 'quality'> & { _roster?: boolean };

/** False in the week of the release: there are no figures yet, so the album can't be called a failure. */
export const isCounted = (album: Project): boolean => state.week > releaseWeekOf(album);

/** Pass the tracks that count for the album, so that its totals are the same as everywhere else. */
export function computeAlbumPerformance(project: Project, tracks: readonly AlbumTrack[]): AlbumPerformance {
  if (!isReleased(project)) return { ...UNRELEASED, secondary: [], streams: 0, weeklyStreams: 0 };
  const isRosterListed = tracks.some(({ _roster }) => _roster);
  const counted = isRosterListed ? tracks : [...tracks, ...project.labelTracks];
  const streams = counted.reduce((sum, track) => sum + track.streams, 0);
  const weeklyStreams = counted.reduce((sum, track) => sum + track.weeklyStreams, 0);
  const firstMonth = project.firstFourWeekStreams;
  const secondary = performanceBadges({
    streams,
    weeklyStreams,
    age: Math.max(0, state.week - releaseWeekOf(project)),
    fansAtRelease: project.artistFansAtRelease,
    viralScore: project.socialViralScore,
    startedSlowly: firstMonth > 0 && firstMonth < 5_000_000,
    isComeback: project.isComeback,
    quality: meanQuality(tracks.filter(({ _roster }) => !_roster)),
  });
  return { ...songPerformanceAtStreams(streams), secondary, streams, weeklyStreams };
}

function meanQuality(songs: readonly AlbumTrack[]): number {
  return songs.reduce((sum, { quality }) => sum + quality, 0) / Math.max(1, songs.length);
}
