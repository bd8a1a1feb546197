import { count } from '../../../core/numbers';
import { state } from '../../../core/state';
import type { SocialApp } from '../record';

/** Everybody who could see a campaign. */
export const audience = (): number => count(state.fans) + followers();

export const followers = (): number =>
  count(state.cliptokFollowers) + count(state.instapicFollowers) + count(state.chirpFollowers);

/** The share of the audience on each app. */
export const REACH: Record<SocialApp, number> = { cliptok: 0.54, instapic: 0.27, chirp: 0.19 };

export const APPS = Object.keys(REACH) as SocialApp[];

/** The share of the audience on these apps. */
export const reachOf = (apps: readonly SocialApp[]): number => apps.reduce((sum, app) => sum + REACH[app], 0);

/** Divides views among the apps. Chirp gets the rounding difference, and always at least so many. */
export function divideViews(
  views: number,
  apps: readonly SocialApp[],
  leastOnChirp: number,
): Record<SocialApp, number> {
  const share = (app: SocialApp) =>
    apps.includes(app) ? Math.floor(views * (REACH[app] / reachOf(apps))) : 0;
  const [cliptok, instapic] = [share('cliptok'), share('instapic')];
  const chirp = apps.includes('chirp') ? Math.max(leastOnChirp, views - cliptok - instapic) : 0;
  return { cliptok, instapic, chirp };
}
