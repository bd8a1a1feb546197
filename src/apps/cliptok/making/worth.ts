import { chance, uniform } from '../../../core/chance';
import { count, within } from '../../../core/numbers';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { CONCEPTS, type Concept, STYLES, type Style } from './directions.data';

/** The choices that change how many people watch a clip. */
export interface Direction {
  concept: Concept;
  visualStyle: Style;
}

export interface ClipWorth {
  isViral: boolean;
  views: number;
  likes: number;
  comments: number;
  shares: number;
  followers: number;
  buzz: number;
  /** Streams and hype for the song in the clip. Hype only counts for clips that promote it. */
  streams: number;
  hype: number;
}

const LEAST_VIEWS = 250;
const MOST_VIEWS = 50_000_000;
const MOST_STREAMS = 175_000;
/** A clip without a song does as well as one with a song of this quality. */
const NO_SONG = 55;

const qualityOf = (song: Song | undefined): number => (song ? within(0, count(song.quality), 100) : NO_SONG);

/** Buzz helps less and less: ten times as much only adds 1. */
const heat = (): number => Math.log10(count(state.buzz) + 10);

/** The audience of a new clip: the followers, but at least a part of the fans. */
export const followersWhoWatch = (): number =>
  Math.max(count(state.cliptokFollowers), Math.floor(count(state.fans) * 0.18));

export const chanceToGoViral = (song: Song | undefined): number =>
  within(0, 0.004 + qualityOf(song) / 12_000 + heat() / 850, 0.035);

/** Decides how well a clip does if it is posted now. Rolls dice, but doesn't change the career. */
export function clipWorth(direction: Direction, song: Song | undefined): ClipWorth {
  const isViral = chance(chanceToGoViral(song));
  const quality = qualityOf(song);
  const reach =
    700 + 0.045 * followersWhoWatch() + 28 * Math.sqrt(count(state.fans)) + 900 * heat() + 34 * quality;
  const luck = uniform(0.78, 1.36) * (isViral ? uniform(4.5, 9) : 1);
  const drawn = reach * luck * (CONCEPTS[direction.concept] ?? 1) * (STYLES[direction.visualStyle] ?? 1);
  const views = within(LEAST_VIEWS, Math.floor(drawn), MOST_VIEWS);

  const likeRate = within(0.025, 0.035 + 0.00055 * quality + uniform(0, 0.025), 0.14);
  const likes = Math.floor(views * likeRate);
  const shares = Math.floor(likes * uniform(0.055, 0.135));
  return {
    isViral,
    views,
    likes,
    comments: Math.floor(likes * uniform(0.025, 0.06)),
    shares,
    followers: Math.floor((likes + 2 * shares) * (0.0008 + quality / 750_000)),
    buzz: Math.max(1, Math.floor(Math.log10(views + 10) * (isViral ? 2 : 1))),
    streams: Math.min(MOST_STREAMS, Math.floor(views * (0.0025 + quality / 50_000))),
    hype: within(500, Math.floor(views * 0.003), 1_500),
  };
}
