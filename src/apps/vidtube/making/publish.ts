import { refuseOnBreak } from '../../../common/career-guard';
import { checkPrice, pay } from '../../../common/price';
import { typedOr } from '../../../core/blank';
import { nextId } from '../../../core/ids';
import { orNothing } from '../../../core/or-nothing';
import { showToast, updateUI } from '../../../core/page';
import type { MusicVideo, ScheduledVideo } from '../../../core/record/catalogue';
import type { Song } from '../../../core/record/song';
import { Refusal } from '../../../core/refusal';
import { state } from '../../../core/state';
import { videoFormat } from '../../../data/video-formats';
import { sentence } from '../../../i18n/sentence';
import { projectWith, songWith } from '../../../music/catalog/find';
import { tracksStillOn } from '../../../music/catalog/tracks';
import { standInFor } from '../../../music/promotion/campaigns/teaser';
import { albumTeaserTaken } from '../../../music/promotion/rollout/before-release';
import { dateInWeeks } from '../../../music/release/release-date';
import { log, type Week } from '../../../sim/week/week';
import { goLive, upload } from './go-live';
import { scheduledViews } from './opening-views';
import { type VideoPlan, videoPrice } from './plan';

/** A plan, with the song or album that it is for and its date. */
export interface VideoOrder extends VideoPlan {
  /** Null for the teaser of an album on which all songs are by other artists. */
  songId: number | null;
  /** Only set for the teaser of an album. */
  projectId: number | null;
  /** The week in which it comes out. Null publishes it at once. */
  scheduledWeek: number | null;
}

/** The song of a video. For an album without songs by the player, this is a copy of its first track. */
export function songOf({
  songId,
  projectId,
}: Pick<ScheduledVideo, 'songId' | 'projectId'>): Song | undefined {
  if (songId !== null) return songWith(songId);
  const album = projectWith(projectId ?? '');
  return album && tracksStillOn(album).length > 0 ? standInFor(album) : undefined;
}

export const titleOf = ({ title, type }: Pick<VideoPlan, 'title' | 'type'>, song: Song): string =>
  typedOr(title, `${song.title} (${videoFormat(type)?.name ?? 'Video'})`);

export const isForLater = ({ scheduledWeek }: Pick<VideoOrder, 'scheduledWeek'>): boolean =>
  (scheduledWeek ?? 0) > state.week;

export function checkVideo(order: VideoOrder): Song {
  refuseOnBreak('video');
  if (!order.cover) throw new Refusal('Error', 'Thumbnail required!');
  checkPrice(videoPrice(order));
  const song = songOf(order);
  if (!song) throw new Refusal('Error', 'Song not found.');
  return song;
}

/** Charges the player. The video comes out at once, or waits in `scheduledVideos` for its week. */
export function publishFullVideo(order: VideoOrder): MusicVideo | ScheduledVideo {
  const song = checkVideo(order);
  const price = videoPrice(order);
  const title = titleOf(order, song);
  pay({ ...price, of: title });
  const published = isForLater(order)
    ? schedule(order, title, song, price.cash)
    : goLive({ ...order, title }, song);
  if (order.projectId !== null) albumTeaserTaken(order.projectId);
  if ('scheduledWeek' in published) {
    const date = dateInWeeks(published.scheduledWeek - state.week);
    showToast('Scheduled! 📅', sentence`Video drops on ${date}`, 'success');
  } else {
    showToast('Uploaded!', 'Video is live on your channel.', 'info');
  }
  updateUI();
  return published;
}

function schedule(order: VideoOrder, title: string, song: Song, cost = 0): ScheduledVideo {
  const { type, quality, desc, cover, monetization, premiere, adBudget } = order;
  const { durationSeconds, concept, location, directorTier, scheduledWeek, projectId } = order;
  const planned: ScheduledVideo = {
    id: nextId(),
    songId: order.songId,
    projectId: projectId ?? song.project,
    type,
    quality,
    title,
    desc,
    cover,
    monetization,
    premiere,
    adBudget,
    durationSeconds,
    concept,
    location,
    directorTier,
    scheduledWeek: scheduledWeek!,
    cost,
  };
  state.scheduledVideos.push(planned);
  return planned;
}

/** Publishes the scheduled videos whose week has come. A video is dropped if its song or album is gone. */
export function publishVideos(week: Week): void {
  const due = state.scheduledVideos.filter(({ scheduledWeek }) => scheduledWeek <= state.week);
  state.scheduledVideos = state.scheduledVideos.filter(({ scheduledWeek }) => scheduledWeek > state.week);
  for (const plan of due) {
    if (!videoFormat(plan.type)) continue;
    // If one video fails, the others must still come out, because the player has paid for them.
    orNothing(`The video "${plan.title}"`, () => comeOut(plan, week));
  }
}

function comeOut(plan: ScheduledVideo, week: Week): void {
  const song = songOf(plan);
  if (!song) return;
  upload(plan, song, scheduledViews(plan, song)).scheduledAs = plan.id;
  log(week, 'cost', ...sentence`📺 Scheduled video "${{ bold: plan.title }}" is now live on VidTube!`);
  // Older careers stored the copy of the first track among the player's songs until the teaser was out.
  if (song.isCompilationTeaserProxy) state.songs = state.songs.filter((other) => other !== song);
}
