import { count } from '../../../core/numbers';
import type { Song } from '../../../core/record/song';
import type { DiscoveryPush } from '../../../core/record/song-promotion';

/** Adds the streams of promotions after the release. They fade within three weeks. */
export function runPushes(song: Song, streams: number, currentWeek: number, streamCeil: number): number {
  const pushes = song.postReleaseCampaigns;
  if (pushes.length === 0) return 0;
  const strength = pushes.reduce((sum, push) => sum + strengthIn(currentWeek, push), 0);
  song.postReleaseCampaigns = pushes.filter(({ startWeek }) => currentWeek - startWeek < 3);
  return pushLift(strength, streams, streamCeil);
}

/** A promotion has no effect in the week in which it was started. */
function strengthIn(
  week: number,
  { startWeek, weeklyBoost }: Pick<DiscoveryPush, 'startWeek' | 'weeklyBoost'>,
): number {
  const age = week - startWeek;
  return age >= 1 && age <= 3 ? count(weeklyBoost) * 0.55 ** (age - 1) : 0;
}

/** The extra streams from this much promotion, limited to what the song can reach. */
function pushLift(strength: number, streams: number, streamCeil: number): number {
  const most = Math.max(1_500, Math.min(Math.max(1_500, streams * 0.35), streamCeil * 0.2));
  return Math.floor(most * (1 - Math.exp(-strength / most)));
}
