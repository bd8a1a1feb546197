import { uniform } from '../../../core/chance';
import { count } from '../../../core/numbers';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { videoFormat } from '../../../data/video-formats';
import { MOST_WATCH } from '../audience';
import { type VideoPlan, videoProductionMultiplier } from './plan';

type Heard = Pick<Song, 'streams' | 'releaseEvent'>;

const SHARPNESS: Partial<Record<string, number>> = { High: 1.3, Medium: 1.1 };
const LEAST = 200;

/** The views with which a video begins that is published at once. */
export function openingViews(plan: VideoPlan, song: Heard): number {
  const drawn = Math.floor(drawnBy(plan, song) * (videoFormat(plan.type)?.multi ?? 1));
  const faithful = Math.floor(count(state.fans) * uniform(0.02, 0.07));
  return withinReach(Math.max(drawn, faithful, LEAST), song);
}

/** The views with which a scheduled video begins. Its format makes no difference. */
export function scheduledViews(plan: VideoPlan, song: Heard): number {
  const least = Math.max(LEAST, Math.floor(count(song.streams) * 0.03)) + Math.floor(uniform(0, 1_500));
  return withinReach(Math.max(Math.floor(drawnBy(plan, song)), least), song);
}

/** The views that the song's listeners bring, thanks to what was paid for. */
function drawnBy(plan: VideoPlan, song: Heard): number {
  const ads = plan.adBudget > 0 ? 1 + Math.min(0.6, plan.adBudget / 100_000) : 1;
  const premiere = plan.premiere ? (plan.adBudget > 0 ? 1.5 : 1.2) : 1;
  const loyalty = Math.min(1.5, 0.8 + count(state.fans) / 5_000_000);
  const effort = (SHARPNESS[plan.quality] ?? 1) * ads * premiere * videoProductionMultiplier(plan);
  return count(song.streams) * viewRate(song) * loyalty * effort;
}

function withinReach(views: number, { releaseEvent, streams }: Heard): number {
  const ceiling = releaseEvent === 'mega_hit' ? 1.2e9 : releaseEvent === 'hit' ? 4e8 : 6e7;
  const most = count(streams) > 0 ? Math.floor(streams * MOST_WATCH) : ceiling;
  return Math.min(views, ceiling, most);
}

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

/** The views that the creator promises. How many there really are is only decided when the video comes out. */
export function estimatedViews(plan: VideoPlan): number {
  const crowd = count(state.fans) * 0.2 + count(state.buzz) * 50;
  const appeal = (videoFormat(plan.type)?.multi ?? 1) * videoProductionMultiplier(plan);
  const sharpness = plan.quality === 'High' ? 1.2 : 1;
  const premiere = plan.premiere ? 1.3 : 1;
  return Math.floor(crowd * appeal * sharpness * premiere * (1 + plan.adBudget / 20_000));
}
