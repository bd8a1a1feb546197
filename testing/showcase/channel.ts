/*
 * Turns the rows of SHOTS and the given songs into a video channel: finished videos, one scheduled
 * video and twelve weeks of analytics. Each row picks its song by position, and the format table
 * supplies the name and the running time. The views of the finished videos are then added up, and
 * the weekly history is scaled from that sum, so a changed row changes the history too. The song
 * list must reach at least index 11, because the rows read it without a check.
 */
import type { MusicVideo, ScheduledVideo } from '../../src/core/record/catalogue';
import type { VidTubeWeek } from '../../src/core/record/social';
import type { Song } from '../../src/core/record/song';
import { formatVideoDuration, VIDEO_FORMATS, type VideoFormatKey } from '../../src/data/video-formats';
import { idIn } from '../world/calendar';

type Shot = [
  song: number,
  format: VideoFormatKey,
  week: number,
  views: number,
  concept: string,
  location: string,
];

/** For each video: which song, what kind, in which week, and how many views. The newest song has no music video yet. */
const SHOTS: readonly Shot[] = [
  [1, 'lyric', 95, 61_400, 'Narrative', 'Studio'],
  [0, 'bts', 93, 412_800, 'Documentary', 'Studio'],
  [1, 'music_video', 85, 3_904_200, 'Visual Effects', 'Rooftop'],
  [2, 'music_video', 80, 2_120_700, 'One Take', 'Street'],
  [3, 'live_perf', 72, 1_310_000, 'Performance', 'Soundstage'],
  [4, 'dance', 71, 884_300, 'Choreography', 'Studio'],
  [9, 'music_video', 49, 402_150, 'Narrative', 'Destination'],
  [11, 'vlog', 7, 2_318, 'Documentary', 'Studio'],
];

/** A channel after two good years, with one video planned for a later week. */
export function channelOf(
  songs: readonly Song[],
  week: number,
): { videos: MusicVideo[]; scheduledVideos: ScheduledVideo[]; ytAnalyticsHistory: VidTubeWeek[] } {
  // The weeks in SHOTS are all different. Two rows in the same week would call idIn with the same
  // pair of arguments, since the second one is fixed at 40 here.
  const videos = SHOTS.map(([place, videoType, releasedWeek, views, concept, location]): MusicVideo => {
    const { id, title, project, genre, coverArt } = songs[place]!;
    const { name, runtime } = VIDEO_FORMATS[videoType];
    // Likes are rounded down: 2,318 views give 122. That vlog is also the only row below 10,000
    // views, so it alone is not monetized.
    return {
      id: idIn(releasedWeek, 40),
      title: `${title} (${name})`,
      songId: id,
      songTitle: title,
      projectId: project,
      genre,
      videoType,
      cover: coverArt,
      desc: '',
      views,
      likes: Math.floor(views * 0.053),
      comments: [],
      releasedWeek,
      duration: formatVideoDuration(runtime),
      durationSeconds: runtime,
      concept,
      location,
      directorTier: 'Indie',
      monetized: views >= 10_000,
      revenue: views * 0.0035,
    };
  });
  const views = videos.reduce((sum, video) => sum + video.views, 0);
  const next = songs[2]!;
  return {
    videos,
    scheduledVideos: [
      {
        id: idIn(week, 41),
        songId: next.id,
        projectId: null,
        type: 'animation',
        quality: 'Medium',
        title: `${next.title} (Animated Video)`,
        desc: '',
        cover: next.coverArt,
        monetization: true,
        premiere: true,
        adBudget: 0,
        durationSeconds: 210,
        concept: 'Visual Effects',
        location: 'Studio',
        directorTier: 'DIY',
        scheduledWeek: week + 2,
        cost: 11_000,
      },
    ],
    ytAnalyticsHistory: Array.from({ length: 12 }, (_, past) => {
      // The share climbs from 0.89 at the oldest entry to nearly 1 at the newest, which is last
      // week. The sine makes the steps uneven, but it moves by less than 0.01 between neighbours,
      // so the curve never falls. With 9,097,868 views in total, the oldest week shows 8,097,102.
      const share = 1 - 0.01 * (11 - past) + 0.004 * Math.sin(2 * past);
      return {
        week: week - 12 + past,
        views: Math.floor(views * share),
        revenue: views * share * 0.0035,
        subs: Math.floor(156_000 * (0.8 + past * 0.018)),
      };
    }),
  };
}
