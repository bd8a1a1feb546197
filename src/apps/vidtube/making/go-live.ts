/*
 * Turns a finished plan into a video on the channel and applies what it does to the song and to
 * the artist's buzz. goLive draws the opening views, then hands them to upload and adds comments;
 * upload can also be called directly with views that were worked out elsewhere. The song and the
 * career are changed in place, and whether the song is released decides if views become streams or
 * hype.
 */
import { uploadVideo } from '../../../common/video-channel';
import { nextId, sameId } from '../../../core/ids';
import { count, within } from '../../../core/numbers';
import type { MusicVideo } from '../../../core/record/catalogue';
import { isReleased } from '../../../core/record/is-it-out';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { formatVideoDuration, videoFormat } from '../../../data/video-formats';
import { raiseHype } from '../../../music/promotion/hype';
import { openingViews } from './opening-views';
import type { VideoPlan } from './plan';

type Order = VideoPlan & { projectId?: number | null };

/** What people write first, with the likes for each view. */
const COMMENTS = [
  ['@nightbus.mara', 'This is incredible.', 0.00001],
  ['@feliks_on_tape', 'The visuals matched the vibe perfectly.', 0.000008],
  ['@oonaplays', 'Been on repeat since it dropped.', 0.000006],
  ['@gridlock.jay', 'Production quality is insane.', 0.000005],
  ['@thirdrowtess', 'The chorus hits different every time.', 0.000004],
  ['@ink.and.amps', 'The writing on this is on another level.', 0.000003],
  ['@dozenpolaroids', 'This deserves way more plays.', 0.000002],
  ['@kitchenravers', 'Playing this at every pre-game forever.', 0.000002],
] as const;

/** Publishes a video at once. People talk more about it than about one that was announced. Takes no money. */
export function goLive(plan: Order, song: Song): MusicVideo {
  // Must come before upload, which raises the buzz and streams that these views are drawn from.
  const views = openingViews(plan, song);
  if (plan.type === 'music_video') song.musicVideoCount = count(song.musicVideoCount) + 1;
  if (!isReleased(song)) {
    // Grows with the digits of the views: 200 views give 30 + 2.32 * 8, about 48.6. The cap of 85
    // is reached near 7.5 million. Adding 10 keeps the logarithm defined at zero views.
    const viral = Math.min(85, 30 + Math.log10(views + 10) * 8);
    song.socialViralScore = Math.max(count(song.socialViralScore), viral);
  }
  const video = upload(plan, song, views);
  // Two comments for each power of ten, but at least 3 and no more than the table has: 105 views
  // give floor(4.05) = 4.
  const written = within(3, Math.floor(Math.log10(views + 1) * 2), COMMENTS.length);
  video.comments = COMMENTS.slice(0, written).map(([user, text, likes]) => ({
    user,
    text,
    likes: Math.floor(views * likes),
  }));
  return video;
}

/** Adds a video to the channel, with its effects on the song and the artist. */
export function upload(plan: Order, song: Song, views: number): MusicVideo {
  const video = videoOf(plan, song, views);
  uploadVideo(video);
  song.videoCount = count(song.videoCount) + 1;
  // Even a tiny video brings 1 buzz; 1.2 million views bring 2.
  state.buzz += Math.max(1, Math.floor(views / 500_000));
  if (isReleased(song)) song.streams += Math.floor(views * 0.001);
  else tease(song, views);
  return video;
}

/** Raises hype and demand for an unreleased song. */
function tease(song: Song, views: number): void {
  song.videoTeaserCount = count(song.videoTeaserCount) + 1;
  raiseHype(song, teaserHype(views));
  song.preReleaseDemand = count(song.preReleaseDemand) + Math.floor(views * 0.035);
}

/**
 * 200 views give floor(2.322 * 170) = 394. The minimum of 250 only matters below about 20 views.
 */
const teaserHype = (views: number): number => Math.max(250, Math.floor(Math.log10(views + 10) * 170));

function videoOf(plan: Order, song: Song, views: number): MusicVideo {
  // A null project in the plan also falls back to the song's own.
  const projectId = plan.projectId ?? song.project;
  const album = state.projects.find(({ id }) => sameId(id, projectId));
  // Zero, a missing value or text that isn't a number falls back to 30 seconds for short formats
  // and 222 for others.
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
    revenue: 0,
  };
}
