import { figure } from '../../core/figures';
import { state } from '../../core/state';

/** What the badges of a song or album go by. */
export interface ReleaseRun {
  streams: number;
  weeklyStreams: number;
  /** Weeks since the release. */
  age: number;
  /** Those of today where nobody noted them. */
  fansAtRelease: number | undefined;
  viralScore: number | undefined;
  /** Few heard it in its first month. */
  startedSlowly: boolean;
  isComeback: boolean | undefined;
  quality: number;
}

export function performanceBadges(run: ReleaseRun): string[] {
  const { streams, weeklyStreams, age } = run;
  const expected = Math.max(100_000, 25 * figure(run.fansAtRelease ?? state.fans));
  const isKnown = streams >= 5_000_000;
  const isHit = streams >= 40_000_000;
  const badges: [badge: string, isEarned: boolean][] = [
    ['BREAKOUT', isKnown && streams >= 4 * expected && expected < 100_000_000],
    ['UNDERPERFORMED', isKnown && streams < 0.35 * expected],
    ['VIRAL HIT', streams >= 15_000_000 && figure(run.viralScore) >= 60],
    ['SLEEPER HIT', isHit && age >= 16 && run.startedSlowly],
    ['COMEBACK HIT', isHit && Boolean(run.isComeback)],
    ['FAN FAVORITE', isKnown && age >= 8 && run.quality >= 85 && weeklyStreams * 200 >= streams],
    ['CULT CLASSIC', isKnown && !isHit && age >= 52 && weeklyStreams >= 100_000],
  ];
  return badges.filter(([, isEarned]) => isEarned).map(([badge]) => badge);
}
