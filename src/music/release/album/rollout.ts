/*
 * Turns the finished promotion steps of an album into buzz, fans and more weekly streams when it
 * is released. rolloutOf only adds up the totals from the tables, and payRollout applies them to
 * the state and the tracks. The release calls this before it works out the launch boost, so the
 * boost already sees the higher buzz, fans and weekly streams.
 */
import { isBuzzFrozen } from '../../../common/career-guard';
import { showToast } from '../../../core/page';
import type { Project, PromoSettings } from '../../../core/record/project';
import { state } from '../../../core/state';
import type { ReleaseTrack } from './launch-model';

/** What each finished step of the rollout brings at the release. */
const BEATS = {
  teaser: { buzz: 60, fans: 2_400 },
  musicVideo: { buzz: 120, fans: 4_800 },
  press: { buzz: 80, fans: 3_200 },
  shortForm: { buzz: 90, fans: 3_600 },
  fanEngagement: { buzz: 50, fans: 2_000 },
} satisfies Partial<Record<keyof PromoSettings, { buzz: number; fans: number }>>;

const CAMPAIGN_BUZZ: Partial<Record<PromoSettings['campaign'], number>> = { Medium: 120, Major: 400 };

export interface Rollout {
  beats: number;
  buzz: number;
  fans: number;
}

function rolloutOf({ promoSettings }: Pick<Project, 'promoSettings'>): Rollout {
  // A step counts if its promo setting is truthy. The campaign adds buzz below but is not a beat.
  const ran = Object.entries(BEATS).filter(([beat]) => promoSettings[beat as keyof typeof BEATS]);
  return {
    beats: ran.length,
    buzz: ran.reduce((sum, [, { buzz }]) => sum + buzz, CAMPAIGN_BUZZ[promoSettings.campaign] ?? 0),
    fans: ran.reduce((sum, [, { fans }]) => sum + fans, 0),
  };
}

/** Adds the fans and buzz of the rollout, and new streams for the singles. */
export function payRollout(project: Project, tracks: readonly ReleaseTrack[]): Rollout {
  const rollout = rolloutOf(project);
  const { beats, buzz, fans } = rollout;
  if (buzz + fans === 0) return rollout;
  state.buzz += buzz;
  state.fans += fans;
  for (const track of beats > 0 ? tracks : []) {
    // Each beat adds 6%, so two turn 100 into 112. The row and its song both get the result,
    // because the launch reads the row and the career keeps the song.
    track.weeklyStreams = Math.floor(track.weeklyStreams * (1 + 0.06 * beats));
    if (track.song) track.song.weeklyStreams = track.weeklyStreams;
  }
  const boosted = beats === 1 ? '1 rollout beat boosted launch' : `${beats} rollout beats boosted launch`;
  showToast('Rollout Payoff', isBuzzFrozen() ? boosted : `${boosted} · +${buzz} buzz`, 'success');
  return rollout;
}
