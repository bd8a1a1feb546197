import { atLuck } from '../../../core/chance';
import { count } from '../../../core/numbers';
import type { MusicVideo } from '../../../core/record/catalogue';
import { isReleased, isScheduled } from '../../../core/record/is-it-out';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { weeksOut } from '../../../music/catalog/song-facts';
import { videosMadeFor } from '../../../music/catalog/song-videos';
import { likelyStreams } from '../../../music/promotion/post-release-push';
import { likelyWeek, scenesAhead } from '../../../music/release/likely-week';
import { getLevelCeilings } from '../../../sim/model/level-ceilings';
import { computeSongTier } from '../../../sim/model/song-performance';
import { adMoney, type Crowd, rivalsAmong, viewsOfWeek } from '../audience';
import { PUSH, pushOf, teaserHype } from './go-live';
import { openingViews, viewsWith } from './opening-views';
import type { VideoOrder } from './publish';

/** The forecast for a video. */
export interface VideoOutlook {
  /** On its first day. */
  views: number;
  /**
   * In dollars, in its first year. Views that it takes from other videos of the song are not counted, because those
   * would have been paid for anyway.
   */
  ads: number;
  /** More streams of the song in the following weeks. */
  streams: number;
  /** More hype, if the song isn't released yet. */
  hype: number;
}

const YEAR = 48;

const waitOf = ({ scheduledWeek }: VideoOrder): number => Math.max(0, (scheduledWeek ?? 0) - state.week);

/** The song as it will be when the video comes out. In that week its streams are counted before the video appears. */
function songBy(order: VideoOrder, song: Song): Song {
  const wait = waitOf(order);
  return weeksAhead(song, wait && wait + 1).at(-1)!;
}

/** Runs the real rules with average luck, so that the forecast can't differ from them. */
export function outlook(order: VideoOrder, song: Song): VideoOutlook {
  const wait = waitOf(order);
  return atLuck(0.5, () => {
    const then = songBy(order, song);
    const anyway = openingViews(order, then);
    if (!isReleased(then)) {
      const hype = Math.floor(teaserHype(anyway) / (count(song.videoTeaserCount) + 1));
      return { views: anyway, ads: 0, streams: 0, hype };
    }
    const pushed = order.type === 'music_video' ? likelyStreams(song, PUSH, pushOf(anyway)) : 0;
    const views = viewsWith(pushed, anyway);
    return {
      views,
      ads: adsInYear(order, song, views, wait),
      streams: pushed + Math.floor(views * 0.001),
      hype: 0,
    };
  });
}

/**
 * Estimates the song after each of the coming weeks, beginning with today. Assumes that the artist stays as famous as
 * they are. A song with a date is released on the way.
 */
function weeksAhead(song: Song, weeks: number): Song[] {
  const isDated = isScheduled(song) && count(song.scheduledReleaseWeek) > 0;
  const ageNow = isReleased(song)
    ? weeksOut(song)
    : isDated
      ? state.week - count(song.scheduledReleaseWeek)
      : -Infinity;
  let { streams } = song;
  const sceneAt = scenesAhead();
  return Array.from({ length: weeks + 1 }, (_, week) => {
    // The current week hasn't been played yet, so it comes first.
    const age = ageNow + week - 1;
    if (week === 0 || age < 0) return song;
    const weeklyStreams = likelyWeek(song, age, sceneAt(week - 1));
    streams += weeklyStreams;
    const then: Song = { ...song, status: 'released', streams, releasedWeek: state.week - age };
    return { ...then, weeklyStreams, releaseEvent: computeSongTier(then) };
  });
}

type Watched = Pick<
  MusicVideo,
  'views' | 'videoType' | 'directorTier' | 'concept' | 'location' | 'releasedWeek'
>;

/** The videos of a song share its audience, so this compares what they earn together with and without the new one. */
function adsInYear(order: VideoOrder, song: Song, views: number, wait: number): number {
  if (!order.monetization) return 0;
  const made = { ...order, videoType: order.type, views, releasedWeek: state.week + wait };
  const crowd = crowdWith(made);
  const others = videosMadeFor(song).map((video) => ({ video, age: state.week + wait - video.releasedWeek }));
  const all = [...others, { video: made, age: 0 }];
  return Math.max(0, adsOf(all, song, wait, crowd) - adsOf(others, song, wait, crowd));
}

function adsOf(
  videos: readonly { video: Watched; age: number }[],
  song: Song,
  wait: number,
  crowd: Crowd,
): number {
  const ahead = weeksAhead(song, wait + YEAR);
  const seen = videos.map(({ video }) => ({ ...video }));
  let all = 0;
  for (let week = 0; week < YEAR && seen.length > 0; week++) {
    const views = viewsOfWeek(
      seen.map((video, place) => [video, videos[place]!.age + week]),
      ahead[wait + week + 1],
      crowd,
    );
    seen.forEach((video, place) => {
      video.views += views[place]!;
      all += views[place]!;
    });
  }
  return adMoney(all);
}

/** The crowd of today, with the new video on the channel. */
const crowdWith = (made: Parameters<typeof rivalsAmong>[0][number]): Crowd => ({
  subscribers: state.ytSubscribers,
  streamMillions: state.songs.reduce((sum, { weeklyStreams }) => sum + count(weeklyStreams), 0) / 1e6,
  streamPerSong: getLevelCeilings().streamPerSong,
  rivalsOf: rivalsAmong([...state.videos, made]),
});
