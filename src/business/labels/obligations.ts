import type { MusicVideo } from '../../core/record/catalogue';
import { isReleased } from '../../core/record/is-it-out';
import { type ReleaseFields, releaseWeekOf } from '../../core/record/release';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { albumTypeOf } from '../../music/catalog/album-facts';
import { isFilmed } from '../../music/catalog/song-videos';
import type { Deliverables } from './offer';

export type Deliverable = keyof Deliverables;

export interface Obligation {
  what: Deliverable;
  total: number;
  done: number;
  left: number;
}

/** Everything that the contract asks for in this cycle, including what is done. */
export function obligations(): Obligation[] {
  const { signed, albumsLeft, albumsTotal, singlesObligation, epsObligation, videosObligation } = state.label;
  if (!signed) return [];
  const total = albumsTotal || albumsLeft;
  const counted = (what: keyof typeof DELIVERED, owed = 0): Obligation => {
    const done = owed > 0 ? DELIVERED[what]() : 0;
    return { what, total: owed, done, left: Math.max(0, owed - done) };
  };
  return [
    { what: 'albums' as const, total, done: Math.max(0, total - albumsLeft), left: albumsLeft },
    counted('singles', singlesObligation),
    counted('eps', epsObligation),
    counted('videos', videosObligation),
  ].filter((obligation) => obligation.total > 0);
}

export const _getLabelObligationCount = (): number => obligations().reduce((sum, { left }) => sum + left, 0);

/** Earlier releases belong to another contract or cycle. */
const isOfThisCycle = (work: Partial<Pick<ReleaseFields, 'releasedWeek' | 'releaseWeek'>>): boolean =>
  releaseWeekOf(work) >= (state.label.signedWeek ?? 0);

const deliveredSingles = (): number =>
  state.songs.filter(
    (song) =>
      isReleased(song) &&
      song.approvalStatus === 'approved' &&
      !song.isRemix &&
      !song.originalId &&
      isOfThisCycle(song),
  ).length;

const deliveredEps = (): number =>
  state.projects.filter(
    (album) => isReleased(album) && isOfThisCycle(album) && /\bep\b/i.test(albumTypeOf(album)),
  ).length;

const deliveredVideos = (): number => state.videos.filter(isOwedVideo).length;

/** Any video for a song, once people can watch it. */
const isOwedVideo = (video: MusicVideo): boolean =>
  Boolean(video.songId) && video.status !== 'draft' && video.status !== 'unreleased' && isOfThisCycle(video);

/** The song that the next video is suggested for: the newest one that is out and has no music video yet. */
export function songToFilm(): Song | undefined {
  const songs = state.songs.filter((song) => isReleased(song) && !song.isFeature);
  return songs.find((song) => !isFilmed(song, 'music_video')) ?? songs[0];
}

const DELIVERED = { singles: deliveredSingles, eps: deliveredEps, videos: deliveredVideos };
