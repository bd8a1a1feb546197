import { uniform } from '../../../core/chance';
import { count } from '../../../core/numbers';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { videoFormat } from '../../../data/video-formats';
import { MOST_WATCH } from '../audience';
import type { VideoPlan } from './plan';
import { videoProductionMultiplier } from './production';

type Heard = Pick<Song, 'streams' | 'releaseEvent'>;

const SHARPNESS: Partial<Record<string, number>> = { High: 1.3, Medium: 1.1 };
const LEAST = 200;

/** The views with which a video begins. They come from the song's listeners, or from the fans if that is more. */
export function openingViews(plan: VideoPlan, song: Heard): number {
  const fans = count(state.fans);
  const streams = count(song.streams);
  const ads = plan.adBudget > 0 ? 1 + Math.min(0.6, plan.adBudget / 100_000) : 1;
  const premiere = plan.premiere ? (plan.adBudget > 0 ? 1.5 : 1.2) : 1;
  const loyalty = Math.min(1.5, 0.8 + fans / 5_000_000);
  const effort = (SHARPNESS[plan.quality] ?? 1) * ads * premiere * videoProductionMultiplier(plan);
  const appeal = (videoFormat(plan.type)?.multi ?? 1) * loyalty * effort;
  const drawn = Math.floor(streams * viewRate(song) * appeal);
  // Only fans come to a video of a song that nobody has heard. What the player pays for must bring more of them, too.
  const faithful = Math.floor(fans * uniform(0.02, 0.07) * (streams > 0 ? 1 : Math.max(1, effort)));
  const ceiling = song.releaseEvent === 'mega_hit' ? 1.2e9 : song.releaseEvent === 'hit' ? 4e8 : 6e7;
  const views = Math.min(ceiling, Math.max(drawn, faithful, LEAST));
  return streams > 0 ? withinReach(views, streams) : views;
}

/**
 * Bends the views towards the limit instead of cutting them off there. Otherwise most videos of known artists would
 * reach the limit, and nothing that the player pays for would make a difference.
 */
const withinReach = (views: number, streams: number): number =>
  Math.floor(streams * MOST_WATCH * (1 - Math.exp(-views / streams / MOST_WATCH)));

/** The part of the song's streams that turns into views. */
function viewRate({ releaseEvent, streams }: Heard): number {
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
