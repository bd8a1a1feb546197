/*
 * Turns scheduled plans whose week has come into videos on the channel. The opening views of a
 * video follow from the song's streams, the fans and the production, and then feed back into the
 * buzz and into either the streams or the demand for a song that isn't out yet. All of this reads
 * and writes the shared `state`, so the order of the steps matters.
 */
import { uniform } from '../../../core/chance';
import { nextId, sameId } from '../../../core/ids';
import { orNothing } from '../../../core/or-nothing';
import type { MusicVideo, ScheduledVideo } from '../../../core/record/catalogue';
import { isGone, isReleased } from '../../../core/record/is-it-out';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { formatVideoDuration, videoFormat } from '../../../data/video-formats';
import { raiseHype } from '../../../music/promotion/hype';
import { log, type Week } from '../../../sim/week/week';
import { videoProductionMultiplier } from './production';

/** Videos that were paid for earlier come out in their week, whether or not there is anything left to show. */
export function publishVideos(week: Week): void {
  const due = state.scheduledVideos.filter(({ scheduledWeek }) => scheduledWeek <= state.week);
  // The due plans leave the queue before any of them is published, so one that is skipped or fails
  // isn't tried again next week.
  state.scheduledVideos = state.scheduledVideos.filter(({ scheduledWeek }) => scheduledWeek > state.week);
  for (const plan of due) {
    const song = state.songs.find(({ id }) => sameId(id, plan.songId));
    if (!song || !videoFormat(plan.type)) continue;
    // The others have been paid for, too.
    orNothing(`The video "${plan.title}"`, () => publish(plan, song, week));
  }
}

function publish(plan: ScheduledVideo, song: Song, week: Week): void {
  // Comes first because it reads the streams and the buzz that the steps below raise. A second
  // video due in the same week starts from the raised values.
  const views = openingViews(plan, song);
  song.videoCount = (song.videoCount ?? 0) + 1;
  state.videos.unshift(videoOf(plan, song, views));
  state.buzz += Math.max(1, Math.floor(views / 500_000));
  if (isReleased(song)) song.streams += Math.floor(views * 0.001);
  else if (!isGone(song)) tease(song, views);
  log(week, 'cost', '📺 Scheduled video ', { bold: `"${plan.title}"` }, ' is now live on VidTube!');
  if (song.isCompilationTeaserProxy) state.songs = state.songs.filter((other) => other !== song);
}

/** Nobody can play the song yet: the video makes people wait for it. */
function tease(song: Song, views: number): void {
  song.videoTeaserCount = (song.videoTeaserCount ?? 0) + 1;
  // Grows with the logarithm: 100,000 views give 850, ten times as many only 1,020.
  raiseHype(song, Math.max(250, Math.floor(Math.log10(views + 10) * 170)));
  song.preReleaseDemand += Math.floor(views * 0.035);
}

function openingViews(plan: ScheduledVideo, song: Song): number {
  const { fans } = state;
  const streams = Math.max(0, song.streams);
  // Ads add up to 60%, reached at a budget of 60,000. A budget of 20,000 gives a factor of 1.2.
  const ads = plan.adBudget > 0 ? 1 + Math.min(0.6, plan.adBudget / 100_000) : 1;
  const premiere = plan.premiere ? (plan.adBudget > 0 ? 1.5 : 1.2) : 1;
  const quality = plan.quality === 'High' ? 1.3 : plan.quality === 'Medium' ? 1.1 : 1;
  const loyalty = Math.min(1.5, 0.8 + fans / 5_000_000);
  const production = videoProductionMultiplier(plan);
  // 1,000,000 streams at a rate of 0.2, with High quality (1.3), 50,000 of ads (1.5), a premiere
  // with ads (1.5) and 1,000,000 fans (1.0) draw about 585,000 views before the production factor.
  const drawn = Math.floor(streams * viewRate(song) * quality * ads * premiere * loyalty * production);
  const floor = Math.max(200, Math.floor(streams * 0.03)) + Math.floor(uniform(0, 1_500));
  const ceiling = song.releaseEvent === 'mega_hit' ? 1.2e9 : song.releaseEvent === 'hit' ? 4e8 : 6e7;
  const views = Math.min(ceiling, Math.max(floor, drawn));
  // This cap comes last and beats even the floor: a song with 100 streams gets at most 70 views. A
  // song without streams skips it, or else its video would open with none.
  return streams > 0 ? Math.min(views, Math.floor(streams * 0.7)) : views;
}

/** How many of those who have played the song also watch. */
function viewRate({ releaseEvent, streams }: Song): number {
  const { fans, buzz } = state;
  const rate =
    fans >= 20e6
      ? uniform(0.2, 0.5)
      : fans >= 2e6
        ? uniform(0.15, 0.35)
        : fans >= 200_000
          ? uniform(0.1, 0.25)
          : uniform(0.05, 0.15);
  if (releaseEvent === 'mega_hit' || streams >= 5e6 || buzz > 600) return Math.max(rate, uniform(0.5, 0.8));
  return releaseEvent === 'hit' ? Math.max(rate, uniform(0.3, 0.5)) : rate;
}

function videoOf(plan: ScheduledVideo, song: Song, views: number): MusicVideo {
  const projectId = plan.projectId ?? song.project;
  const album = state.projects.find(({ id }) => sameId(id, projectId));
  // A missing or zero length becomes 30 seconds for a short format and 222 for the others. Text
  // and number are both made from this value, so they agree.
  const durationSeconds = Number(plan.durationSeconds) || (videoFormat(plan.type)?.short ? 30 : 222);
  return {
    id: nextId(),
    title: plan.title,
    songId: song.id,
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
