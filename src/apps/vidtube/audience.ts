import { uniform } from '../../core/chance';
import type { MusicVideo } from '../../core/record/catalogue';
import { isReleased } from '../../core/record/is-it-out';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { videoFormat } from '../../data/video-formats';
import { videoProductionMultiplier } from './making/production';

/** The figures of the artist that this week's views depend on. */
export interface Crowd {
  subscribers: number;
  /** This week's streams of all songs, in millions. */
  streamMillions: number;
  /** The most streams that one song can get in a week at the artist's level. */
  streamPerSong: number;
  rivalsOf: RivalsOf;
}

type Dated = Pick<MusicVideo, 'releasedWeek' | 'videoType'>;

/** How many songs share the viewers of this video. */
type RivalsOf = (video: Dated) => number;

const isFree = ({ videoType }: Dated): boolean => videoFormat(videoType)?.cost === 0;

/**
 * The free videos of one week share their viewers, however many songs they are for. Otherwise a vlog for each old song,
 * all filmed in one evening, would earn millions.
 */
export function rivalsAmong(videos: readonly (Dated & Pick<MusicVideo, 'songId' | 'projectId'>)[]): RivalsOf {
  const songs = new Map<number, Set<unknown>>();
  for (const { releasedWeek, songId, projectId } of videos.filter(isFree)) {
    songs.set(releasedWeek, (songs.get(releasedWeek) ?? new Set()).add(songId ?? projectId));
  }
  return (video) => (isFree(video) && songs.get(video.releasedWeek)?.size) || 1;
}

/**
 * A video never has more views than this share of its song's streams, except for a music video through which people find
 * a song that nobody knew. From then on it gets this share of each week's streams at most.
 */
export const MOST_WATCH = 0.7;

type Watched = Dated & Pick<MusicVideo, 'views' | 'directorTier' | 'concept' | 'location'>;

/**
 * Returns this week's new views for each of these videos, which all belong to one song. They share one audience, as
 * large as their strongest video would have alone. Otherwise ten cheap videos of a song would earn ten times as much.
 */
export function viewsOfWeek<Video extends Watched>(
  videos: readonly (readonly [video: Video, age: number])[],
  song: Pick<Song, 'releaseEvent' | 'streams' | 'weeklyStreams' | 'status'> | undefined,
  crowd: Crowd,
): number[] {
  const drawn = videos.map(([video, age]) => drawnBy(video, age, song, crowd));
  const heard = song && isReleased(song) ? song.weeklyStreams : 0;
  const most = Math.max(...drawn);
  const all = drawn.reduce((sum, views) => sum + views, 0);
  return videos.map(([{ views }], place) => {
    const share = all > 0 ? Math.floor((most * drawn[place]!) / all) : 0;
    if (!song) return share;
    const room = Math.max(heard * MOST_WATCH, song.streams * MOST_WATCH - views);
    return Math.min(share, Math.floor(room));
  });
}

/** The views this week if it were the song's only video. */
function drawnBy(
  video: Watched,
  age: number,
  song: Pick<Song, 'releaseEvent'> | undefined,
  { subscribers, streamMillions, streamPerSong, rivalsOf }: Crowd,
): number {
  const { listeners, fans, buzz } = state;
  const [hit, share] =
    song?.releaseEvent === 'mega_hit' ? [12, 5] : song?.releaseEvent === 'hit' ? [5, 2.5] : [1, 1.2];
  const reach = listeners + fans * 0.5;
  const buzzSqrt = Math.sqrt(Math.max(0, buzz) + 1);
  const pull = reach * 0.03 + Math.min(subscribers, reach) * 0.015 + streamMillions * 800 + buzzSqrt * 80;
  const heat = buzz > 500 ? 1.8 : buzz > 200 ? 1.4 : buzz > 80 ? 1.15 : 1;
  const appeal = appealOf(video) / rivalsOf(video);
  const drawn = Math.floor(pull * videoDecay(age) * hit * heat * appeal * uniform(0.75, 1.25));
  const cap = streamPerSong * share;
  return Math.max(0, drawn > cap ? Math.floor(cap * uniform(0.85, 1)) : drawn);
}

/**
 * How many more people watch it than a plain music video. Tour and album films aren't made in the video creator, so
 * nothing is known about their making, and they count like a plain one.
 */
function appealOf(video: Watched): number {
  const format = videoFormat(video.videoType);
  return format ? (format.multi / 2) * videoProductionMultiplier(video) : 1;
}

/** The part of the first week's views that a video still gets after so many weeks. */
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

/** What ads pay for these views, in dollars. */
export const adMoney = (views: number): number =>
  (views / 1_000) * (state.fans > 500_000 ? DOLLARS_A_THOUSAND.known : DOLLARS_A_THOUSAND.unknown);
