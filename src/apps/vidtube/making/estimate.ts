import { count } from '../../../core/numbers';
import { state } from '../../../core/state';
import { videoFormat } from '../../../data/video-formats';
import type { VideoPlan } from './plan';
import { videoProductionMultiplier } from './production';

/** The views that the creator promises. How many there really are is only decided when the video comes out. */
export function estimatedViews(plan: VideoPlan): number {
  const crowd = count(state.fans) * 0.2 + count(state.buzz) * 50;
  const appeal = (videoFormat(plan.type)?.multi ?? 1) * videoProductionMultiplier(plan);
  const sharpness = plan.quality === 'High' ? 1.2 : 1;
  const premiere = plan.premiere ? 1.3 : 1;
  return Math.floor(crowd * appeal * sharpness * premiere * (1 + plan.adBudget / 20_000));
}
