import { atLuck } from '../../../core/chance';
import { count } from '../../../core/numbers';
import type { MusicVideo } from '../../../core/record/catalogue';
import { isReleased, isScheduled } from '../../../core/record/is-it-out';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { weeksOut } from '../../../music/catalog/song-facts';
import { videosMadeFor } from '../../../music/catalog/song-videos';
import { likelyStreams } from '../../../music/promotion/post-release-push';
import { likelyWeek } from '../../../music/release/likely-week';
import { earlyCareerFactor, getLevelCeilings } from '../../../sim/model/level-ceilings';
import { computeSongTier } from '../../../sim/model/song-performance';
import { adMoney, type Crowd, viewsOfWeek } from '../audience';
import { pushOf, teaserHype } from './go-live';
import { openingViews } from './opening-views';
import type { VideoOrder } from './publish';

/** What a video is likely to bring. */
export interface VideoOutlook {
  /** On its first day. */
  views: number;
  /** What ads on the song's videos pay more because of it, in its first year, in dollars. */
  ads: number;
  /** Of the song, in the weeks after it. */
  streams: number;
  /** For a song that is not out. */
  hype: number;
}

const YEAR = 48;

const waitOf = ({ scheduledWeek }: VideoOrder): number => Math.max(0, (scheduledWeek ?? 0) - state.week);

/** In the week of a planned video, people hear the song before they see it. */
function songBy(order: VideoOrder, song: Song): Song {
  const wait = waitOf(order);
  return weeksAhead(song, wait && wait + 1).at(-1)!;
}

/** The rules themselves at middling luck, with the song as it will be by then. */
export function outlook(order: VideoOrder, song: Song): VideoOutlook {
  const wait = waitOf(order);
  return atLuck(0.5, () => {
    const then = songBy(order, song);
    const views = openingViews(order, then);
    if (!isReleased(then)) {
      const hype = Math.floor(teaserHype(views) / (count(song.videoTeaserCount) + 1));
      return { views, ads: 0, streams: 0, hype };
    }
    const pushed = order.type === 'music_video' ? likelyStreams(song, 'video', pushOf(views)) : 0;
    return {
      views,
      ads: adsInYear(order, song, views, wait),
      streams: pushed + Math.floor(views * 0.001),
      hype: 0,
    };
  });
}

/** The song as it will be after each week from now on, if its artist stays as they are. It may come out meanwhile. */
function weeksAhead(song: Song, weeks: number): Song[] {
  const { fans, buzz } = state;
  const scene = { fans, buzz, fame: earlyCareerFactor() };
  const isDated = isScheduled(song) && count(song.scheduledReleaseWeek) > 0;
  const ageNow = isReleased(song)
    ? weeksOut(song)
    : isDated
      ? state.week - count(song.scheduledReleaseWeek)
      : -Infinity;
  let { streams } = song;
  return Array.from({ length: weeks + 1 }, (_, week) => {
    // The first week to be played is this one.
    const age = ageNow + week - 1;
    if (week === 0 || age < 0) return song;
    streams += likelyWeek(song, age, scene);
    const then: Song = { ...song, status: 'released', streams, releasedWeek: state.week - age };
    return { ...then, releaseEvent: computeSongTier(then) };
  });
}

type Watched = Pick<MusicVideo, 'views' | 'videoType' | 'directorTier' | 'concept' | 'location'>;

/** The other videos of the song lose some of what this one wins. */
function adsInYear(order: VideoOrder, song: Song, views: number, wait: number): number {
  if (!order.monetization) return 0;
  const made = { ...order, videoType: order.type, views };
  const others = videosMadeFor(song).map((video) => ({ video, age: state.week + wait - video.releasedWeek }));
  const all = [...others, { video: made, age: 0 }];
  return Math.max(0, adsOf(all, song, wait) - adsOf(others, song, wait));
}

function adsOf(videos: readonly { video: Watched; age: number }[], song: Song, wait: number): number {
  const crowd = crowdNow();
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

const crowdNow = (): Crowd => ({
  subscribers: state.ytSubscribers,
  streamMillions: state.songs.reduce((sum, { weeklyStreams }) => sum + count(weeklyStreams), 0) / 1e6,
  streamPerSong: getLevelCeilings().streamPerSong,
});
