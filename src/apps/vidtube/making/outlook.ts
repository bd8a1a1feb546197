import { atLuck } from '../../../core/chance';
import { count } from '../../../core/numbers';
import type { MusicVideo } from '../../../core/record/catalogue';
import { isReleased } from '../../../core/record/is-it-out';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { weeksOut } from '../../../music/catalog/song-facts';
import { videosOf } from '../../../music/catalog/song-videos';
import { likelyStreams } from '../../../music/promotion/post-release-push';
import { likelyWeek } from '../../../music/release/likely-week';
import { earlyCareerFactor, getLevelCeilings } from '../../../sim/model/level-ceilings';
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

/** The first day alone, which is quickly reckoned. */
export const likelyOpening = (order: VideoOrder, song: Song): number =>
  atLuck(0.5, () => openingViews(order, songBy(order, song)));

const waitOf = ({ scheduledWeek }: VideoOrder): number => Math.max(0, (scheduledWeek ?? 0) - state.week);

const songBy = (order: VideoOrder, song: Song): Song => ({
  ...song,
  streams: streamsAhead(song, waitOf(order)).at(-1)!,
});

/** The rules themselves at middling luck, with the song as it will be by then. */
export function outlook(order: VideoOrder, song: Song): VideoOutlook {
  const wait = waitOf(order);
  return atLuck(0.5, () => {
    const views = openingViews(order, songBy(order, song));
    if (!isReleased(song)) {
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

/** All streams that a song will have had after so many weeks, from now on, as its artist is doing. */
function streamsAhead(song: Song, weeks: number): number[] {
  const { fans, buzz } = state;
  const scene = { fans, buzz, fame: earlyCareerFactor() };
  const age = weeksOut(song);
  const totals = [song.streams];
  for (let week = 1; week <= weeks; week++) {
    totals.push(totals.at(-1)! + (isReleased(song) ? likelyWeek(song, age + week, scene) : 0));
  }
  return totals;
}

type Watched = Pick<MusicVideo, 'views' | 'videoType' | 'directorTier' | 'concept' | 'location'>;

/** The other videos of the song lose some of what this one wins. */
function adsInYear(order: VideoOrder, song: Song, views: number, wait: number): number {
  if (!order.monetization) return 0;
  const made = { ...order, videoType: order.type, views };
  const others = videosOf(song).map((video) => ({ video, age: state.week + wait - video.releasedWeek }));
  return adsOf([...others, { video: made, age: 0 }], song, wait) - adsOf(others, song, wait);
}

function adsOf(videos: readonly { video: Watched; age: number }[], song: Song, wait: number): number {
  const crowd = crowdNow();
  const streams = streamsAhead(song, wait + YEAR);
  const seen = videos.map(({ video }) => ({ ...video }));
  let all = 0;
  for (let week = 0; week < YEAR && seen.length > 0; week++) {
    const then = { ...song, streams: streams[wait + week + 1]! };
    const views = viewsOfWeek(
      seen.map((video, place) => [video, videos[place]!.age + week]),
      then,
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
