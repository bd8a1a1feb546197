import { uniform } from '../../core/chance';
import type { MusicVideo } from '../../core/record/catalogue';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { videoFormat } from '../../data/video-formats';
import { videoProductionMultiplier } from './making/production';

/** What decides in a week how many people look at videos of the artist. */
export interface Crowd {
  subscribers: number;
  /** Of all songs, in millions. */
  streamMillions: number;
  /** What a song of this level can have. */
  streamPerSong: number;
}

/** Of all who know a song, the greatest part that watches a video of it. */
export const MOST_WATCH = 0.7;

type Watched = Pick<MusicVideo, 'views' | 'videoType' | 'directorTier' | 'concept' | 'location'>;

/**
 * The new views of all videos of one song, in their order. The best one says how many people watch; they choose between
 * the videos, and nobody watches all of them.
 */
export function viewsOfWeek<Video extends Watched>(
  videos: readonly (readonly [video: Video, age: number])[],
  song: Pick<Song, 'releaseEvent' | 'streams'> | undefined,
  crowd: Crowd,
): number[] {
  const drawn = videos.map(([video, age]) => drawnBy(video, age, song, crowd));
  const most = Math.max(...drawn);
  const all = drawn.reduce((sum, views) => sum + views, 0);
  return videos.map(([{ views }], place) => {
    const share = all > 0 ? Math.floor((most * drawn[place]!) / all) : 0;
    return song ? Math.min(share, Math.max(0, Math.floor(song.streams * MOST_WATCH) - views)) : share;
  });
}

/** Who would watch it if the song had no other. */
function drawnBy(
  video: Watched,
  age: number,
  song: Pick<Song, 'releaseEvent'> | undefined,
  { subscribers, streamMillions, streamPerSong }: Crowd,
): number {
  const { listeners, fans, buzz } = state;
  const [hit, share] =
    song?.releaseEvent === 'mega_hit' ? [12, 5] : song?.releaseEvent === 'hit' ? [5, 2.5] : [1, 1.2];
  const reach = listeners + fans * 0.5;
  const buzzSqrt = Math.sqrt(Math.max(0, buzz) + 1);
  const pull = reach * 0.03 + Math.min(subscribers, reach) * 0.015 + streamMillions * 800 + buzzSqrt * 80;
  const heat = buzz > 500 ? 1.8 : buzz > 200 ? 1.4 : buzz > 80 ? 1.15 : 1;
  const drawn = Math.floor(pull * videoDecay(age) * hit * heat * appealOf(video) * uniform(0.75, 1.25));
  const cap = streamPerSong * share;
  return Math.max(0, drawn > cap ? Math.floor(cap * uniform(0.85, 1)) : drawn);
}

/** A plain music video is worth 1; what was filmed elsewhere, too. */
function appealOf(video: Watched): number {
  const format = videoFormat(video.videoType);
  return format ? (format.multi / 2) * videoProductionMultiplier(video) : 1;
}

/** Videos live long, and ever more quietly. */
export function videoDecay(age: number): number {
  if (age <= 0) return 1;
  if (age <= 1) return 0.6;
  if (age <= 3) return 0.35;
  if (age <= 8) return 0.18;
  if (age <= 24) return Math.max(0.08, 0.18 * 0.97 ** (age - 8));
  if (age <= 52) return Math.max(0.04, 0.08 * 0.985 ** (age - 24));
  return Math.max(0.015, 0.04 * 0.997 ** (age - 52));
}

const DOLLARS_A_THOUSAND = { known: 5, unknown: 3.5 };

/** What ads pay for so many views. */
export const adMoney = (views: number): number =>
  (views / 1_000) * (state.fans > 500_000 ? DOLLARS_A_THOUSAND.known : DOLLARS_A_THOUSAND.unknown);
