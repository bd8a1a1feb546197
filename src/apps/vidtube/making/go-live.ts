import { uploadVideo } from '../../../common/video-channel';
import { nextId, sameId } from '../../../core/ids';
import { count } from '../../../core/numbers';
import type { MusicVideo } from '../../../core/record/catalogue';
import { isGone, isReleased } from '../../../core/record/is-it-out';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { formatVideoDuration, videoFormat } from '../../../data/video-formats';
import { raiseHype } from '../../../music/promotion/hype';
import { queuePostReleasePromo } from '../../../music/promotion/post-release-push';
import { openingViews } from './opening-views';
import type { VideoPlan } from './plan';

type Order = VideoPlan & { projectId?: number | null };

/** Songs store their promotion under this name, so it never changes. */
const PUSH = 'video';

/** Publishes a video, with all its effects on the song and the artist. Takes no money. */
export function goLive(plan: Order, song: Song): MusicVideo {
  const views = openingViews(plan, song);
  const video = videoOf(plan, song, views);
  const talk = talkAbout(views);
  uploadVideo(video);
  song.videoCount = count(song.videoCount) + 1;
  song.filmedAs = [...new Set([...(song.filmedAs ?? []), plan.type])];
  if (plan.type === 'music_video') song.musicVideoCount = count(song.musicVideoCount) + 1;
  if (isReleased(song) || isGone(song)) state.buzz += Math.floor(talk);
  else state.buzz += Math.floor(talk / tease(song, views));
  if (isReleased(song)) {
    song.streams += Math.floor(views * 0.001);
    if (plan.type === 'music_video') queuePostReleasePromo(song, PUSH, pushOf(views));
  }
  return video;
}

/**
 * The buzz for a new video. The second one of a week gets half of it, the third a third, and so on. Otherwise an artist
 * could film a free vlog for each old song in one week, and be the talk of the town.
 */
function talkAbout(views: number): number {
  const before = state.videos.filter(({ releasedWeek }) => releasedWeek === state.week).length;
  return Math.max(1, Math.floor(views / 500_000)) / (1 + before);
}

/**
 * The effort with which a music video promotes its song, for `queuePostReleasePromo`. Leaves out the views of those who
 * come because of it.
 */
const pushOf = (views: number): number => views / 80;

/**
 * Raises hype and demand for an unreleased song. Each further video adds less, because teasers are free and could be
 * repeated without end. Returns the number of this video.
 */
function tease(song: Song, views: number): number {
  const which = count(song.videoTeaserCount) + 1;
  song.videoTeaserCount = which;
  raiseHype(song, teaserHype(views) / which);
  song.preReleaseDemand = count(song.preReleaseDemand) + Math.floor((views * 0.035) / which);
  const viral = Math.min(85, 30 + Math.log10(views + 10) * 8);
  song.socialViralScore = Math.max(count(song.socialViralScore), viral);
  return which;
}

const teaserHype = (views: number): number => Math.max(250, Math.floor(Math.log10(views + 10) * 170));

function videoOf(plan: Order, song: Song, views: number): MusicVideo {
  const projectId = plan.projectId ?? song.project;
  const album = state.projects.find(({ id }) => sameId(id, projectId));
  const durationSeconds = Number(plan.durationSeconds) || (videoFormat(plan.type)?.short ? 30 : 222);
  return {
    id: nextId(),
    title: plan.title,
    // The copy of an album's first track isn't in the career, so the video can't refer to it.
    songId: song.isCompilationTeaserProxy ? null : song.id,
    projectId,
    songTitle: song.title,
    genre: song.genre || album?.genre || state.genre,
    videoType: plan.type,
    cover: plan.cover,
    desc: plan.desc,
    views,
    likes: Math.floor(views * 0.05),
    comments: [],
    releasedWeek: state.week,
    duration: formatVideoDuration(durationSeconds),
    durationSeconds,
    concept: plan.concept || 'Performance',
    location: plan.location || 'Studio',
    directorTier: plan.directorTier || 'DIY',
    monetized: plan.monetization === true,
    ...(plan.monetization === false && { hasNoAds: true }),
    revenue: 0,
  };
}
