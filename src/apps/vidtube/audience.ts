import { uniform } from '../../core/chance';
import type { MusicVideo } from '../../core/record/catalogue';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';

/** The figures of the artist that this week's views depend on. */
interface Crowd {
  subscribers: number;
  /** This week's streams of all songs, in millions. */
  streamMillions: number;
  /** The root of the buzz with which the apps began this week. */
  buzzSqrt: number;
  /** The most streams that one song can get in a week at the artist's level. */
  streamPerSong: number;
}

/** A video never has more views than this share of its song's streams. */
export const MOST_WATCH = 0.7;

/** The new views of a video in this week. */
export function viewsOfWeek(
  { views }: Pick<MusicVideo, 'views'>,
  age: number,
  song: Pick<Song, 'releaseEvent' | 'streams'> | undefined,
  { subscribers, streamMillions, buzzSqrt, streamPerSong }: Crowd,
): number {
  const { listeners, fans, buzz } = state;
  const [hit, share] =
    song?.releaseEvent === 'mega_hit' ? [12, 5] : song?.releaseEvent === 'hit' ? [5, 2.5] : [1, 1.2];
  const reach = listeners + fans * 0.5;
  const pull = reach * 0.03 + Math.min(subscribers, reach) * 0.015 + streamMillions * 800 + buzzSqrt * 80;
  const heat = buzz > 500 ? 1.8 : buzz > 200 ? 1.4 : buzz > 80 ? 1.15 : 1;
  const drawn = Math.floor(pull * videoDecay(age) * hit * heat * uniform(0.75, 1.25));
  const cap = streamPerSong * share;
  const seen = Math.max(0, drawn > cap ? Math.floor(cap * uniform(0.85, 1)) : drawn);
  return song ? Math.max(0, Math.min(seen, Math.floor(song.streams * MOST_WATCH) - views)) : seen;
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
